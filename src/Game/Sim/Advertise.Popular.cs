namespace game;

partial class Advertise
{
    /// <summary>How much fonder the resort's guests grow of a feature with so many points, over all age groups.</summary>
    public static int Convert_attributeValueToGenerationPopular(int attributeValue) =>
        attributeValue == 0 ? 0 : Math.Max(GameUtil.RateConvert(attributeValue, 0, 1000, 5, 50, false), 5);
}
