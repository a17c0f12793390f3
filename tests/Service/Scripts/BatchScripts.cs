namespace Larkmoor.Service.Scripts;

/// <summary>Many requests in one.</summary>
public sealed class BatchScripts : ScriptGroup
{
    /// <summary>A count, then the address and the body of each request. Its answer is a block, status line and all.</summary>
    [Script("batch.php")]
    byte[] Batch(Request request)
    {
        var reader = new BodyReader(request.Body!);
        var answers = new byte[reader.Number()][];
        for (int i = 0; i < answers.Length; i++)
        {
            Request inner = StandInServer.Read(reader.Text()!) with { Body = reader.Bytes() };
            answers[i] = Server.Run(inner) ?? Refuse(1, "There is no " + inner.Script);
        }
        return Blocks(answers);
    }
}
