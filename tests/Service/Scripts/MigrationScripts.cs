/*
 * Holds each game under a code while it moves. The start mode stores the body and answers with the
 * code, which the other modes send back as pw. A parcel can be read while it is Started; complete
 * and cancel change its state but leave it in the dictionary.
 */
using System.Text;

namespace Larkmoor.Service.Scripts;

/// <summary>Games on their way from one machine to another.</summary>
public sealed class MigrationScripts : ScriptGroup
{
    const int None = -1, Started = 0, Completed = 1;

    public sealed record Parcel(byte[] Data, long Time)
    {
        public int State { get; set; } = Started;
    }

    /// <summary>By their codes.</summary>
    public Dictionary<string, Parcel> Parcels { get; } = [];

    [Script("migration.php")]
    byte[] Migrate(Request request)
    {
        if (request["mode"] == "start")
        {
            // The first code is "0001" written as hex, "30303031". Counting gives new codes only
            // as long as no parcel is removed.
            string code = Convert.ToHexString(Encoding.ASCII.GetBytes($"{Parcels.Count + 1:0000}"));
            Parcels[code] = new(request.Body!, DateTimeOffset.UtcNow.ToUnixTimeSeconds());
            return Ok(code);
        }
        Parcel? parcel = Parcels.GetValueOrDefault(request["pw"]);
        switch (request["mode"])
        {
            case "read":
                return parcel?.State == Started ? Ok(parcel.Data) : Refuse(6, "There is no game with this code.");
            case "check":
                return Ok((parcel?.State == Started ? parcel.Time : 0).ToString());
            case "complete" when parcel != null:
                parcel.State = Completed;
                break;
            case "cancel" when parcel?.State == Started:
                parcel.State = None;
                break;
        }
        // An unknown code gives -1, and cancelling a completed parcel leaves it at 1.
        return Ok((parcel?.State ?? None).ToString());
    }
}
