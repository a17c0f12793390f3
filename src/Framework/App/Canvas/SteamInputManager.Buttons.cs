namespace vanto.nexa.ui;

// The controls of a controller by their names.
partial class SteamInputManager
{
    public class Button(string name)
    {
        public readonly string Name = name;

        /// <summary>How far it is moved.</summary>
        public float X, Y;

        /// <summary>It is held.</summary>
        public bool State;
        protected bool pulse_;
        protected Image image_;
        protected string file_;

        /// <summary>It has just been pressed. Tells so once.</summary>
        public bool Pulse
        {
            get
            {
                var pulse = pulse_;
                pulse_ = false;
                return pulse;
            }
        }

        public static implicit operator bool(Button button) => button.State;

        public virtual void Update()
        {
            pulse_ = State = false;
            X = Y = 0;
        }

        public virtual Image GetImage() => null;

        /// <summary>A picture in nothing but white becomes black, to be seen on bright ground.</summary>
        public static void CreateVisibility(Image img)
        {
            const int White = 230;
            var pixels = img.GetARGBPixels(0, 0, img.width_, img.height_, null, 0);
            if (pixels == null || pixels.Any(p => p >>> 24 != 0 && ((p >> 16 & 255) < White || (p >> 8 & 255) < White || (p & 255) < White)))
                return;
            img.SetARGBPixels(0, 0, img.width_, img.height_, Array.ConvertAll(pixels, p => p >>> 24 != 0 ? p ^ 0xFFFFFF : p), 0);
        }
    }

    public class DigialButton(string name) : Button(name)
    {
        public bool Check() => false;
        public override Image GetImage() => image_;
    }

    public class AnalogButton(string name) : Button(name)
    {
        public bool Check() => false;
        public override Image GetImage() => image_;
    }

    public static class Buttons
    {
        public static readonly DigialButton
            Up = new("Up"), Down = new("Down"), Left = new("Left"), Right = new("Right"),
            SoftL = new("L"), SoftR = new("R"), TriggerL = new("TriggerL"), TriggerR = new("TriggerR"),
            Start = new("Start"), Option = new("Option"), Select = new("A"), Back = new("B"), X = new("X"), Y = new("Y");

        public static readonly AnalogButton StickL = new("StickL"), StickR = new("StickR");
    }
}
