/*
 * Passes a request for a bonus to the plugin and turns the three parts of its answer into an
 * IbResult and a BonusItem. The listener has been called by the time LaunchBonusFlow returns, and
 * InstallManager relies on that when it looks at the result right after the call.
 */
namespace system.service;

/// <summary>The companion application's answer.</summary>
public record IbResult(int response_, string message_)
{
    /// <summary>
    /// Does not tell whether a bonus came: InstallManager applies one whatever the code is, and
    /// throws only when both success and bonus are missing.
    /// </summary>
    public bool IsSuccess() => response_ == IbHelper.RESPONSE_RESULT_OK;
}

/// <summary>Asks the companion application for a bonus, and reads its answer.</summary>
public class IbHelper(bool debugLog)
{
    public const int RESPONSE_RESULT_OK = 0;
    public const int RESPONSE_RESULT_USER_CANCELED = 1;
    public const int RESPONSE_RESULT_ERROR = 2;
    public const int RESPONSE_RESULT_BONUS_ALREADY_RECEIVED = 3;
    /// <summary>
    /// Given when the code is no number, or when the bonus can't be read.
    /// </summary>
    public const int IBHELPER_BAD_RESPONSE = -1;

    /// <summary>The companion application is not there.</summary>
    public const int IBHELPER_ACTIVITY_NOT_FOUND_EXCEPTION = -2;
    public const int IBHELPER_USER_CANCELLED = -3;
    public const int IBHELPER_UNKNOWN_INSTALL_BONUS_RESPONSE = -4;
    public const int IBHELPER_UNKNOWN_ERROR = -5;

    /// <param name="listener">Gets the answer, and what was granted or null.</param>
    public void LaunchBonusFlow(string data, int requestCode, Action<IbResult, BonusItem> listener)
    {
        var answer = VantoPlugin.LaunchBonusFlow(data, requestCode);
        BonusItem bonus = null;
        try
        {
            // A null third part is no error: the listener then gets code and text without a bonus.
            if (answer[2] != null)
                bonus = BonusItem.Read(new ByteArrayInputStream(IntentUtil.UnpackReceivedData(answer[2])));
        }
        catch (Exception e)
        {
            const string message = "Failed to read install bonus data.";
            if (debugLog)
                Log.Info("Install bonus error: " + message, e);
            listener?.Invoke(new(IBHELPER_BAD_RESPONSE, message), null);
            return;
        }
        // Stands outside the try, so that an exception from the listener isn't taken for an
        // unreadable bonus.
        listener?.Invoke(new(int.TryParse(answer[0], out var response) ? response : IBHELPER_BAD_RESPONSE, answer[1]), bonus);
    }
}
