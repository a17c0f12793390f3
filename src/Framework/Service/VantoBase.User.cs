namespace vanto.nexa.system;

partial class VantoBase
{
    /// <summary>Asks which version of the game is the newest.</summary>
    public void ConnectVersion() => latestVersion_ = int.Parse(CgiVersion());

    public string CgiVersion() => offlineMode_ ? "100" : ToText(HttpConnect(MakeUrl("version.php"), null, true));

    /// <summary>Something that the player wants done with his account, as to delete it.</summary>
    /// <returns>False: no player is known.</returns>
    public bool ConnectUser(string operationMode, string other)
    {
        if (offlineMode_)
            return true;
        if (!int.TryParse(userId_, out var userId))
            return false;
        var body = new ByteArrayOutputStream();
        StreamUtil.WriteInt(body, userId);
        if (!string.IsNullOrEmpty(other))
            StreamUtil.WriteString(body, other);
        try
        {
            Connect("user_operation.php" + MakeQuery("pkg", VantoPlugin.GetPackageName())
                + MakeQuery("c", JLocale.GetDefault().GetCountry()) + MakeQuery("mode", operationMode), body.ToByteArray());
            return true;
        }
        catch (Exception e)
        {
            Log.Info("user_operation.php", e);
            throw;
        }
    }
}
