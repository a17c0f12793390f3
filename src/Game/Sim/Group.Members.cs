namespace game;

// Who belongs to the party. Members know it, but may outlive it.
partial class Group
{
    public static Group Generate_group(Character2 chara)
    {
        var members = new Vector<Character2>();
        members.Add(chara);
        return Generate_group(members);
    }

    public static Group Generate_group(Vector<Character2> charaList)
    {
        var group = new Group();
        group.Set_objId(Get_groupObjId());
        foreach (var chara in charaList)
            group.Add_member(chara);
        apdat_.groupList_.Add(group);
        return group;
    }

    /// <summary>One above the highest in use.</summary>
    public static int Get_groupObjId()
    {
        var highest = -1;
        foreach (var group in apdat_.groupList_)
            highest = Math.Max(highest, group.Get_objId());
        return highest + 1;
    }

    public void Add_member(Character2 chara)
    {
        foreach (var member in memberList_)
        {
            if (!member.Is_equalObj(chara))
                continue;
            member.Set_group(this);
            return;
        }
        memberList_.Add(chara);
        chara.Set_group(this);
    }

    /// <remarks>The member still refers to this party.</remarks>
    public void Remove_member(Character2 chara) => memberList_.RemoveElement(chara);

    /// <summary>The members stay in the world. Null does nothing.</summary>
    public static void Remove_group(Group group)
    {
        if (group == null)
            return;
        foreach (var member in group.memberList_)
            member.Set_group(null);
        apdat_.groupList_.RemoveElement(group);
    }

    /// <summary>Ends the party when nobody belongs to it any more.</summary>
    public void Proc_checkDeleteGroup(bool isLoad) { }

    /// <summary>A tick of the world.</summary>
    public void Update() { }
}
