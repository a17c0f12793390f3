using System.Buffers.Binary;
using System.Text;

namespace Larkmoor.Service.Scripts;

/// <summary>What games tell of purchases, and a currency that players buy.</summary>
public sealed class StoreScripts : ScriptGroup
{
    /// <summary>The last report of each order: product, order, state and three times.</summary>
    public Dictionary<string, string> Reports { get; } = [];

    /// <summary>Product and order of purchases that were paid and not used up.</summary>
    public List<string> Open { get; } = [];

    /// <summary>The currency of all players together.</summary>
    public int Balance { get; private set; }

    [Script("regist_market_purchase.php")]
    byte[] Register(Request request)
    {
        foreach (var report in Encoding.UTF8.GetString(request.Body!).Split('\t'))
            Reports[report.Split(',')[1]] = report;
        return Ok();
    }

    [Script("get_market_purchase.php")]
    byte[] List(Request request) => Ok(string.Join('\n', Open));

    [Script("virtual_currency.php")]
    byte[] Pay(Request request)
    {
        var isAsked = false;
        foreach (var fields in Encoding.UTF8.GetString(request.Body!).Split('\t').Select(line => line.Split(',')))
        {
            isAsked |= fields[0] == "1";
            var sign = fields[0] == "3" ? -1 : 1;
            Balance += sign * int.Parse(fields[4]);
        }
        var answer = new byte[4];
        BinaryPrimitives.WriteInt32BigEndian(answer, isAsked ? Balance : 1);
        return Ok(answer);
    }
}
