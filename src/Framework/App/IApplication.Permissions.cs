/*
 * Asks the platform for a permission and brings the answer back to the caller's listener.
 * RequestPermission answers by itself when the permission is held or asking again is ruled out;
 * otherwise it files a record and calls the plugin. OnPermit or OnNotPermit later takes that
 * record out by its name, tells the listener and, where the record wants it, ends the program for
 * a restart.
 */
namespace vanto.nexa.ui;

public enum Permissions { WRITE_EXTERNAL_STORAGE }

/// <summary>Hears whether the player allowed it. True after a refusal asks for an explanation to be shown.</summary>
public delegate bool OnRequestPermissionResult(bool permitted);

// Things that a phone's owner must allow first. A desktop allows them all.
partial class IApplication
{
    /// <summary>
    /// Reboot leads to a restart after consent only, AlwaysReboot after a refusal as well.
    /// </summary>
    sealed record RequestPermissionRecord(string Name, bool Reboot, bool AlwaysReboot, OnRequestPermissionResult Method);

    /// <summary>
    /// Requests that wait for the system's answer, oldest first. Touched only under its own lock.
    /// </summary>
    readonly List<RequestPermissionRecord> requestPermissionTable_ = [];
    string lastPermitPermissionName_ = "", lastNotPermitPermissionName_ = "";

    public string GetLastPermitPermissionName() => lastPermitPermissionName_;
    public string GetLastNotPermitPermissionName() => lastNotPermitPermissionName_;

    public static string GetPermissionName(Permissions permission) =>
        permission == Permissions.WRITE_EXTERNAL_STORAGE ? "android.permission.WRITE_EXTERNAL_STORAGE" : "";

    public void RequestPermission(Permissions permission, string message, bool reboot, OnRequestPermissionResult method) =>
        RequestPermission(GetPermissionName(permission), message, reboot, method);

    /// <param name="message">Shown before the system asks.</param>
    /// <param name="reboot">The permission only works after a restart.</param>
    public void RequestPermission(string permissionName, string message, bool reboot, OnRequestPermissionResult method)
    {
        if (VantoPlugin.HasPermission(permissionName))
        {
            // The listener is called through RunOnUiThread, as for a refusal below, and may be
            // null.
            RunOnUiThread(() => { method?.Invoke(true); }, true);
            return;
        }
        // How often it was asked for, counted from 1.
        var key = "REQUEST_" + permissionName[(permissionName.LastIndexOf('.') + 1)..];
        // For android.permission.WRITE_EXTERNAL_STORAGE the key is REQUEST_WRITE_EXTERNAL_STORAGE.
        // The first request reads 1 and stores 2, the second reads 2.
        var count = PreferenceStore.GetInt(key, 1);
        PreferenceStore.SetInt(key, count + 1);
        PreferenceStore.Save();
        // The first request skips this check and goes on to the system.
        if (count > 1 && VantoPlugin.CheckPermissionConfirmAfter(permissionName))
        {
            RunOnUiThread(() =>
            {
                if (method?.Invoke(false) == true)
                    ShowPermissionError(permissionName, message);
            }, true);
            return;
        }
        if (message != null)
            ShowInfo("確認", message);
        // Filed before the system is asked, so that even an immediate answer finds its record.
        lock (requestPermissionTable_)
            requestPermissionTable_.Add(new RequestPermissionRecord(permissionName, reboot, false, method));
        VantoPlugin.RequestPermission2(permissionName);
    }

    /// <summary>
    /// Takes the oldest request of that name, so two equal requests need two answers. Null when
    /// none waits; removing null then changes nothing.
    /// </summary>
    RequestPermissionRecord TakeRequest(string permissionName)
    {
        lock (requestPermissionTable_)
        {
            var record = requestPermissionTable_.Find(r => r.Name == permissionName);
            requestPermissionTable_.Remove(record);
            return record;
        }
    }

    /// <summary>The system's answer to a request, on the UI thread.</summary>
    public void OnPermit(string permissionName)
    {
        lastPermitPermissionName_ = permissionName;
        // An answer that nobody waits for only updates the name above.
        if (TakeRequest(permissionName) is not { } record)
            return;
        record.Method?.Invoke(true);
        if (!record.Reboot && !record.AlwaysReboot)
            return;
        var dialog = new Dialog(Dialog.DIALOG_INFO, "確認");
        dialog.SetText("アプリを再起動してください。");
        dialog.Show(_ => EndForRestart());
    }

    public void OnNotPermit(string permissionName)
    {
        lastNotPermitPermissionName_ = permissionName;
        if (TakeRequest(permissionName) is not { } record)
            return;
        // A null listener counts as not wanting an explanation.
        if (record.Method?.Invoke(false) == true)
            ShowPermissionError(permissionName, null);
        if (record.AlwaysReboot)
            EndForRestart();
    }

    /// <summary>
    /// Ends the program only if no form is left after the removal. Nothing here starts it again;
    /// the dialog in OnPermit asks the player to.
    /// </summary>
    void EndForRestart()
    {
        GetFormManager().RemoveAllForms();
        if (GetFormManager().GetFormsNum() == 0)
            Terminate();
    }

    /// <summary>
    /// OnNotPermit passes no message, so the player only gets the fixed hint. The settings page
    /// opens just for a request that was turned down without asking the system and came with a
    /// message.
    /// </summary>
    public static void ShowPermissionError(string permissionName, string message)
    {
        if (message == null)
        {
            ShowInfo("ｴﾗｰ", "アプリ情報>権限から権限を許可して頂く必要があります。");
            return;
        }
        ShowInfo("確認", message);
        VantoPlugin.ShowDetailsSettings();
    }

    static void ShowInfo(string title, string text)
    {
        var dialog = new Dialog(Dialog.DIALOG_INFO, title);
        dialog.SetText(text);
        dialog.ShowSelection();
    }
}
