/*
 * Reports -1 as its status, whatever broke the connection.
 */
namespace vanto.nexa.io;

/// <summary>No connection.</summary>
public class ConnectionException : Exception
{
    public int GetStatus() => -1;
}
