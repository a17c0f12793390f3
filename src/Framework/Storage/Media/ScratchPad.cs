/*
 * Answers each call without storing anything: writes are dropped, numbers and the size read as 0,
 * and streams and byte arrays come back as null. No exception tells a caller that there is
 * nothing, so it must test for null itself.
 */
namespace vanto.nexa.io;

/// <summary>The fixed block of storage that the first phones had. Nothing is kept here.</summary>
public class ScratchPad
{
    public static DataInputStream OpenDataInputStream(int id, int offset) => null;
    public static DataOutputStream OpenDataOutputStream(int id, int offset) => null;
    public static Stream Open(int id, int offset) => null;
    public static byte[] ReadByteArray(int id, int offset, int length) => null;
    public static int ReadInt(int id, int offset) => 0;
    public static long ReadLong(int id, int offset) => 0;
    public static int GetSPSize(int id) => 0;
    public static void WriteByteArray(int id, int offset, byte[] data) { }
    public static void WriteInt(int id, int offset, int data) { }
    public static void WriteLong(int id, int offset, long data) { }
}
