namespace vanto.nexa.util;

public interface LogListener
{
    /// <summary>Called on the thread that reported the error.</summary>
    void OnRecvLog(string log);
}
