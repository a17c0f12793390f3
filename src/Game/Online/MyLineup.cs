using vanto.nexa.system.lineup.ui;

namespace system.service;

public class MyLineup : LineupManager
{
    public static new MyLineup GetInstance() => (MyLineup)(instance_ ??= new MyLineup());
    public void Start() => Start(1);
}
