namespace form;

// Buttons, and how their areas become touches. A caller says what to draw in an array whose first number is the kind of
// button, and what a touch does in a touch command.
partial class MyFormBase
{
    /// <summary>What one kind of buttons has in common. The form's own one draws all buttons of the game.</summary>
    public class Button
    {
        /// <param name="active">The button works.</param>
        /// <param name="light">It lights up while it is pressed.</param>
        public delegate void Active(ref bool active, ref bool light, object[] objs);

        /// <summary>x, y, width and height from where the button is drawn.</summary>
        public delegate int[] Area(object[] objs);
        public delegate void Render(Graphics g, float x, float y, object[] objs);

        public readonly MyFormBase parent_;
        public Active active_;
        public Area area_;
        public Render render_;

        /// <param name="obj">Not used.</param>
        public Button(MyFormBase form, object obj) => parent_ = form;

        public void SetActive(Active active) => active_ = active;
        public void SetArea(Area area) => area_ = area;
        public void SetRender(Render render) => render_ = render;

        /// <returns>The touch area, from where the button is drawn. The next button overwrites it.</returns>
        public int[] Draw(Graphics g, float x, float y, int[] command, object[] objs) =>
            parent_.DrawButton(g, command, x, y, render_, area_, active_, objs, true);
    }

    /// <summary>A pressed button gets lighter.</summary>
    public static int DRAWBUTTON_BLENDMODE = Graphics.BLEND_COLOR;
    public static int[] DRAWBUTTON_BLENDCOLOR = [255, 255, 255, 125];

    // Of a touch command: kind of touch area, its value, and switches.
    const int COMMAND_ID = 0;
    const int COMMAND_VALUE = 1;
    const int COMMAND_MARK = 2;
    const int COMMAND_MAXPRIORITY = 4;

    /// <summary>The last command. Make one right before the button that needs it.</summary>
    public static readonly int[] touchCommand = new int[7];

    /// <summary>A touch clicks a key.</summary>
    /// <param name="mark">1: the area is round.</param>
    /// <param name="maxPriority">1: before all that lies around it.</param>
    public static int[] GetTouchCommand_click(int keyID, sbyte margin, sbyte mark, sbyte maxPriority, sbyte through, int extendValue) =>
        SetTouchCommand(GameView.ID_KEYCLICK, keyID, mark, margin, maxPriority, through, extendValue);

    /// <summary>A touch selects, and a second one confirms.</summary>
    public static int[] GetTouchCommand_select(int gameViewValue, sbyte touchFRect, sbyte margin, sbyte maxPriority, sbyte touchThrough, int extendValue) =>
        SetTouchCommand(GameView.ID_DLGSEL, gameViewValue, touchFRect, margin, maxPriority, touchThrough, extendValue);

    /// <summary>A touch sets a value at once.</summary>
    public static int[] GetTouchCommand_select_keyClick(int gameViewValue, sbyte touchFRect, sbyte margin, sbyte maxPriority, sbyte touchThrough, int extendValue) =>
        SetTouchCommand(GameView.ID_KEYCLICK, gameViewValue, touchFRect, margin, maxPriority, touchThrough, extendValue);

    static int[] SetTouchCommand(int id, int value, int rect, int margin, int maxPriority, int through, int extendValue)
    {
        (touchCommand[0], touchCommand[1], touchCommand[2], touchCommand[3]) = (id, value, rect, margin);
        (touchCommand[4], touchCommand[5], touchCommand[6]) = (maxPriority, through, extendValue);
        return touchCommand;
    }

    /// <summary>Draws a button and registers its touch area, which stays in place while the pressed button shrinks.</summary>
    /// <param name="command">Null: it cannot be touched.</param>
    public int[] DrawButton(Graphics g, int[] command, float x, float y, Button.Render Draw, Button.Area buttonArea, Button.Active ActiveCheck, object[] objs, bool touchRegist)
    {
        var isPressed = command != null && GameView.GetInstance().CheckTouch(command[COMMAND_ID], command[COMMAND_VALUE]);
        var (active, light) = (true, true);
        ActiveCheck?.Invoke(ref active, ref light, objs);
        light &= isPressed;
        var area = buttonArea(objs);
        var (drawX, drawY) = (x, y);

        if (!active)
            g.PushRenderMode(Graphics.OP_REPL, 96, 0);
        if (isPressed && active)
        {
            if (area != null)
                (drawX, drawY) = (x + (int)(area[2] * 0.025f + 0.5f), y + (int)(area[3] * 0.05f + 0.5f));
            g.PushMatrix(Matrix.ScaleTemporary(0.95f, 0.95f, 0, 0));
            g.BeginLocalCoordination(ref drawX, ref drawY);
        }
        if (light)
        {
            var c = DRAWBUTTON_BLENDCOLOR;
            g.PushBlendMode(DRAWBUTTON_BLENDMODE, c[0], c[1], c[2], c[3]);
        }

        Draw(g, drawX, drawY, objs);

        if (light)
            g.PopBlendMode();
        if (isPressed && active)
        {
            g.EndLocalCoordination();
            g.PopMatrix();
        }
        if (!active)
            g.PopRenderMode();
        else if (command != null && area != null && touchRegist)
            AddTouch(g, area[0] + (int)x, area[1] + (int)y, area[2], area[3], command);
        return area;
    }

    public void AddTouch(Graphics g, int x, int y, int w, int h, int[] command)
    {
        switch (command?[COMMAND_ID])
        {
            case GameView.ID_DLGSEL:
                GameView.AddTouch(g, GameView.ID_DLGSEL, x, y, w, h, command[COMMAND_VALUE], TouchOption.Create().Margin(0, 0, 0, 0));
                break;
            case GameView.ID_KEYCLICK:
                var priority = command[COMMAND_MAXPRIORITY] == 1 ? TouchOption.FLAG_MAX_PRIORITY : 0;
                var shape = command[COMMAND_MARK] == 1 ? TouchOption.FLAG_ROUND : 0;
                GameView.AddTouch(g, GameView.ID_KEYCLICK, x, y, w, h, command[COMMAND_VALUE], TouchOption.Create(priority | shape));
                break;
        }
    }
}
