namespace game;

// What the club house is known for, and what it is called.
partial class UserData
{
    /// <summary>What its facilities give to which feature; see the ELEMENTINDEX_ constants.</summary>
    public Vector<int[]> clubHouseAttributeList_ = new();

    /// <summary>The features of a hole, the strongest first. Their elements tell what gives them.</summary>
    public static void Create_courseAttributeList(Course course, ref Vector<AttributeData> list)
    {
        list.RemoveAllElements();
        ClearElements();
        AddElements(course.attributeList_);
        AddCountedAttributes(list);
    }

    static void AddElements(Vector<int[]> elements)
    {
        foreach (var element in elements)
            apdat_.attributeData_[element[AttributeData.ELEMENTINDEX_00_DATAID]].elementList_.Add(element);
    }

    public string Create_clubHouse_attributeName() => "";
}
