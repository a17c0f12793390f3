/*
 * Puts small geometric values on a stream and takes them back, with no length or tag around them.
 * For the types that can be empty, the write method swaps an empty value for its marker constant
 * before it calls Serialize, and the read method hands the same constant to the shared generic
 * Read, which turns it back into the type's Null. Vector3D and FixedFloat go without this step.
 * WriteFields writes a value's numbers in a row and throws on an empty value instead of putting
 * markers in its place.
 */
namespace vanto.nexa.util;

// Points, areas and other small values: their numbers one after the other. An empty value stores the marker of an empty
// number in place of each, so a real place made of markers alone comes back empty.
partial class StreamUtil
{
    /// <summary>Fails before it writes anything when the value is empty.</summary>
    internal static void WriteFields(OutputStream os, bool empty, params ReadOnlySpan<int> fields)
    {
        // Checked ahead of the loop, because a stream that had already taken some of the numbers
        // would be out of step for its reader.
        RefuseEmpty(empty);
        // No count goes out: three fields are three int32 in a row, so the reader must ask for as
        // many, in the same order.
        foreach (var field in fields)
            WriteInt(os, field);
    }

    /// <inheritdoc cref="WriteFields(OutputStream, bool, ReadOnlySpan{int})"/>
    internal static void WriteFields(OutputStream os, bool empty, params ReadOnlySpan<float> fields)
    {
        RefuseEmpty(empty);
        foreach (var field in fields)
            WriteFloat(os, field);
    }

    /// <summary>
    /// Raises the same exception that a call on a null reference would.
    /// </summary>
    static void RefuseEmpty(bool empty)
    {
        if (empty)
            throw new NullReferenceException("An empty value cannot be written as an object.");
    }

    /// <summary>
    /// Stored data depends on this value: with another number here, empty points saved earlier
    /// would come back as real ones.
    /// </summary>
    static readonly Point NoPoint = new(INT_NULL, INT_NULL, INT_NULL);
    /// <summary>
    /// The value itself is the condition: true keeps it, false picks the marker.
    /// </summary>
    public static void WritePoint(OutputStream os, Point data) => (data ? data : NoPoint).Serialize(os);
    public static Point ReadPoint(InputStream stream) => Read(stream, NoPoint, Point.Null);

    /// <summary>
    /// A float cannot hold 123456789 and rounds it to 123456792. Writing and comparing both use the
    /// rounded number, so the match still works.
    /// </summary>
    static readonly PointF NoPointF = new(FLOAT_NULL, FLOAT_NULL, FLOAT_NULL);
    public static void WritePointF(OutputStream os, PointF data) => (data ? data : NoPointF).Serialize(os);
    public static PointF ReadPointF(InputStream stream) => Read(stream, NoPointF, PointF.Null);

    static readonly Location NoLocation = new(INT_NULL, INT_NULL, INT_NULL);
    public static void WriteLocation(OutputStream os, Location data) => (data ? data : NoLocation).Serialize(os);
    public static Location ReadLocation(InputStream stream) => Read(stream, NoLocation, Location.Null);

    static readonly Circle NoCircle = new(INT_NULL, INT_NULL, INT_NULL, INT_NULL);
    public static void WriteCircle(OutputStream os, Circle data) => (data ? data : NoCircle).Serialize(os);
    public static Circle ReadCircle(InputStream stream) => Read(stream, NoCircle, Circle.Null);

    static readonly CircleF NoCircleF = new(FLOAT_NULL, FLOAT_NULL, FLOAT_NULL, FLOAT_NULL);
    public static void WriteCircleF(OutputStream os, CircleF data) => (data ? data : NoCircleF).Serialize(os);
    public static CircleF ReadCircleF(InputStream stream) => Read(stream, NoCircleF, CircleF.Null);

    static readonly Cylinder NoCylinder = new(INT_NULL, INT_NULL, INT_NULL, INT_NULL, INT_NULL);
    public static void WriteCylinder(OutputStream os, Cylinder data) => (data ? data : NoCylinder).Serialize(os);
    public static Cylinder ReadCylinder(InputStream stream) => Read(stream, NoCylinder, Cylinder.Null);

    static readonly CylinderF NoCylinderF = new(FLOAT_NULL, FLOAT_NULL, FLOAT_NULL, FLOAT_NULL, FLOAT_NULL);
    public static void WriteCylinderF(OutputStream os, CylinderF data) => (data ? data : NoCylinderF).Serialize(os);
    public static CylinderF ReadCylinderF(InputStream stream) => Read(stream, NoCylinderF, CylinderF.Null);

    static readonly Rect NoRect = new(INT_NULL, INT_NULL, INT_NULL, INT_NULL);
    public static void WriteRect(OutputStream os, Rect data) => (data ? data : NoRect).Serialize(os);
    public static Rect ReadRect(InputStream stream) => Read(stream, NoRect, Rect.Null);

    static readonly RectF NoRectF = new(FLOAT_NULL, FLOAT_NULL, FLOAT_NULL, FLOAT_NULL);
    public static void WriteRectF(OutputStream os, RectF data) => (data ? data : NoRectF).Serialize(os);
    public static RectF ReadRectF(InputStream stream) => Read(stream, NoRectF, RectF.Null);

    static readonly Size NoSize = new(INT_NULL, INT_NULL);
    public static void WriteSize(OutputStream os, Size data) => (data ? data : NoSize).Serialize(os);
    public static Size ReadSize(InputStream stream) => Read(stream, NoSize, Size.Null);

    static readonly SizeF NoSizeF = new(FLOAT_NULL, FLOAT_NULL);
    public static void WriteSizeF(OutputStream os, SizeF data) => (data ? data : NoSizeF).Serialize(os);
    public static SizeF ReadSizeF(InputStream stream) => Read(stream, NoSizeF, SizeF.Null);

    static T Read<T>(InputStream stream, T marker, T empty) where T : struct, ISerializable
    {
        var data = default(T);
        // The call works on the local struct itself, not on a boxed copy, so the numbers that were
        // read stay in data.
        data.Deserialize(stream);
        // A Point read as three times 123456789 equals NoPoint and becomes Point.Null. What does
        // not equal the marker is returned as read.
        return data.Equals(marker) ? empty : data;
    }

    public static void WriteVector3D(OutputStream os, Vector3D value) => value.Serialize(os);
    /// <summary>
    /// Arguments are evaluated from left to right, which keeps the stored order. Nothing is
    /// compared with a marker here.
    /// </summary>
    public static Vector3D ReadVector3D(InputStream stream) => new(ReadFloat(stream), ReadFloat(stream), ReadFloat(stream));
    public static Vector3D ReadVector3D_iOS_OLD(InputStream stream) =>
        new(ReadFloat_iOS_OLD(stream), ReadFloat_iOS_OLD(stream), ReadFloat_iOS_OLD(stream));

    public static void WriteFixedFloat(OutputStream os, FixedFloat data) => data.Serialize(os);

    /// <summary>
    /// The long goes into Value without conversion, so it must be the raw number that was stored.
    /// </summary>
    public static FixedFloat ReadFixedFloat(InputStream stream) => new() { Value = ReadLong(stream) };
}
