/*
 * Runs a sample component through its life: instantiated once, filled from a settings file named
 * after its class, then updated. Values reach the component at two moments, some during
 * instantiation and the rest in the first update. The content folder is static state, so the test
 * redirects it to a temporary directory and restores it afterwards.
 */
using Larkmoor.Tests.Framework.App;
using vanto.nexa.mono;

namespace Larkmoor.Tests.Framework.Base;

public class SceneComponentTest
{
    class VantoLampInterface : InterfaceBase<VantoLampInterface>
    {
#pragma warning disable CS0414 // read by name
        [VantoFrameworkField("", "", false, false)] int brightness_ = 10;
        [VantoFrameworkField("", "", false, false)] float warmth_ = 0;
        [VantoFrameworkField("", "", false, true)] int early_ = 3;
        RectF area_ = default;

        public int Brightness { get; set; }
        public int Early { get; set; }
        public float SetWarmth;
        public RectF Area => area_;

        /// <summary>
        /// The setter writes to SetWarmth instead of warmth_, which proves that the loaded value
        /// travelled through this accessor.
        /// </summary>
        protected override void OnInitFieldAccessor() => Add("warmth_", () => warmth_, value => SetWarmth = (float)value);
    }

    [Fact]
    public void A_component_exists_once_and_starts_with_its_settings()
    {
        using var stage = new Stage();
        var folder = Machine.ContentFolder;
        Machine.ContentFolder = Directory.CreateTempSubdirectory().FullName;
        try
        {
            Directory.CreateDirectory(Machine.ContentFolder + "/SerializedObjects");
            // The unknown key must be skipped, and "x" is no integer, so early_ keeps its 3.
            File.WriteAllText(
                Machine.ContentFolder + "/SerializedObjects/" + nameof(VantoLampInterface),
                "brightness_ = 80\nunknown_=1\nwarmth_=0.5\narea_=(x:1.5, y:2, width:30, height:40)\nearly_=x\n");

            Assert.Null(VantoLampInterface.GetInstance());
            var scene = VantoLampInterface.Instantiate();
            Assert.Same(scene, VantoLampInterface.Instantiate());
            Assert.Equal("Lamp", scene.Name);

            var lamp = VantoLampInterface.GetInstance();
            // Early is filled before any update because of its last attribute flag; Brightness
            // still waits for ExecuteUpdateMethods.
            Assert.Equal((3, 0), (lamp.Early, lamp.Brightness));
            IApplication.GetCurrentApp().ExecuteUpdateMethods();
            Assert.Equal((80, 0.5f), (lamp.Brightness, lamp.SetWarmth));
            Assert.Equal(new RectF(1.5f, 2, 30, 40), lamp.Area);
        }
        finally
        {
            Directory.Delete(Machine.ContentFolder, true);
            Machine.ContentFolder = folder;
        }
    }
}
