/*
 * Starts the real game in a window, waits for the title, begins a new game and from then on draws
 * pages of facilities in place of the game's screens. OnUpdate makes the step from waiting to
 * drawing, and OnDraw writes one page to a PNG file each time it is called. It quits at the first
 * page that has no facilities left.
 */
using data;
using form;
using Larkmoor.Host;
using Larkmoor.Host.Sdl;
using main;
using vanto.nexa.ui;
using vanto.nexa.util;

namespace Larkmoor.Gallery;

/// <summary>Every facility as windows show it: in the build menu, as a prize, and in the shop.</summary>
sealed class FacilitySheet(string folder) : Main
{
    const int Columns = 2, Rows = 5, CellW = 310, CellH = 70;

    /// <summary>
    /// -1 while the title is awaited, afterwards the number of pages already written.
    /// </summary>
    int page = -1;

    public static void Make(string folder) => GameWindow.LeaveNothing(() =>
    {
        Directory.CreateDirectory(folder);
        using var window = SdlWindow.Open("Larkmoor Links: facilities", 3 * Columns * CellW, 3 * Rows * CellH);
        MainLoop.Run(new FacilitySheet(folder));
    });

    public override void OnUpdate()
    {
        base.OnUpdate();
        var (hub, forms) = (AppData.GetInstance(), FormManager.GetInstance());
        // The test of page lets the new game start once.
        if (page < 0 && forms.GetTopForm() == hub.frmTitle_ && hub.frmTitle_.IsAlive())
        {
            hub.NewGame(0, "Larkmoor", true, 0);
            page = 0;
        }
    }

    public override void OnDraw()
    {
        if (page < 0)
        {
            base.OnDraw();
            return;
        }
        // Ten facilities a page: page 2 skips 20 and takes those from the 21st on. The order is
        // that of the table.
        var facilities = AppData.GetInstance().tenantData_.Where(row => row.Check(TenantData.FLAG_BUILDABLE)).Skip(page * Columns * Rows).Take(Columns * Rows).ToArray();
        if (facilities.Length == 0)
        {
            MainLoop.Quit();
            return;
        }
        var canvas = Canvas.GetInstance();
        var g = canvas.BeginPaint();
        // 300 percent, which matches the window: 2 x 310 x 3 makes it 1860 pixels wide.
        g.Scale(300);
        g.FillRect(0, 0, Columns * CellW, Rows * CellH, AppData.COLOR_WHITE);
        var screen = new SubForm(SubForm.TYPE_DIALOG);
        foreach (var (i, row) in facilities.Index())
        {
            // Fills the rows from left to right: the fourth facility, i = 3, stands at 310, 70.
            var (x, y) = (i % Columns * CellW, i / Columns * CellH);
            screen.Draw_type_build_element_newVer_yoko(g, x + 2, y + 2, 66, 65, row.id_, 0);
            g.FillRect(x + 72, y + 4, 58, 60, unchecked((int)0xffdbe9f4));
            screen.Draw_getObjEvent_obj(g, x + 101, y + 25, SubForm.ANIME_GETOBJEVENT_PRIZETYPE_TENANT, row.id_, 0, null);
            screen.Draw_type_build_element(g, x + 136, y + 2, 172, 35, row.id_, 0);
        }
        canvas.EndPaint();
        // Taken after EndPaint, when the page is finished.
        using var picture = Snapshot.Take();
        // Raised before it is used, so the files begin with 1.png and the next call draws the next
        // page.
        File.WriteAllBytes(Path.Combine(folder, $"{++page}.png"), picture.ToPng());
    }
}
