/*
 * Fills the server with three friends, writes its settings to the temp folder, prints how to use
 * them and then sleeps until a signal sets the event.
 */
using System.Runtime.InteropServices;
using Larkmoor.Service;
using Larkmoor.Service.Scripts;

// Starts the stand-in server for playing against it, until Ctrl+C or kill.
using var server = new StandInServer();
server.Get<FriendScripts>().Populate("Marigold", "Ren", "Tilda");
var settings = Path.Combine(Path.GetTempPath(), "larkmoor-services.ini");
File.WriteAllText(settings, server.Settings);
server.Log = text => Console.WriteLine($"{DateTime.Now:HH:mm:ss} {text}");

Console.WriteLine($"""
    Play with
        ./play --services {settings}
    Make trouble with
        curl '{server.Address}trouble?script=login.php&kind=Refuse&times=2'
    where kind is one of {string.Join(", ", Enum.GetNames<Trouble>())}.
    """);
var end = new ManualResetEventSlim();
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
end.Wait();

void End(PosixSignalContext signal)
{
    // Keeps the signal from ending the process at once, so that Wait returns and the using
    // declarations dispose the server.
    signal.Cancel = true;
    end.Set();
}
