/*
 * RecordStore holds one such listener, the last given to SetListener.
 */
namespace vanto.nexa.io;

public interface RecordStoreListener
{
    bool OnWriteRecordError(DataOutputStream dos, Exception err);
}
