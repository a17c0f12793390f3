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

    public bool Is_leader(Character2 chara) => Get_leader()?.Is_equalObj(chara) == true;

    /// <summary>Null for the leader, and for strangers.</summary>
    public Character2 Get_frontMember(Character2 chara)
    {
        for (var i = 1; i < memberList_.Size(); i++)
        {
            if (memberList_.Get(i).Is_equalObj(chara))
                return memberList_.Get(i - 1);
        }
        return null;
    }

    public int Get_humanNum()
    {
        var count = 0;
        foreach (var member in memberList_)
            count += member.Is_objTypeGuest() ? 1 : 0;
        return count;
    }

    /// <summary>The second party joins the first, behind its members.</summary>
    public static void Merge_group(Group group1, Group group2)
    {
        if (group2 == null || group1 == group2)
            return;
        var newcomers = group2.memberList_.ToArray();
        var (count, log) = (group1.Get_memberNum() + newcomers.Length, MyConfig.DEBUG_CHECK_GROUP_METHOD ? Describe(("group1", group1), ("group2", group2)) : null);
        Remove_group(group2);
        foreach (var chara in newcomers)
            group1.Add_member(chara);
        if (log != null)
            LogCheck(UserData.PARAMS_TEST_MERGE_GROUP_LOG, log, count, ("group3", group1));
    }

    /// <summary>The member goes its own way.</summary>
    public void Leave_group(Character2 chara)
    {
        Remove_member(chara);
        Generate_group(chara);
    }

    /// <summary>Everybody goes his own way.</summary>
    /// <returns>The new parties; null for null.</returns>
    public static Vector<Group> TakeApart_group_human(Group group)
    {
        if (group == null)
            return null;
        var (members, parties) = (group.memberList_.ToArray(), new Vector<Group>());
        var log = MyConfig.DEBUG_CHECK_GROUP_METHOD ? Describe(("group", group)) : null;
        Remove_group(group);
        foreach (var member in members)
        {
            if (member.Is_objTypeGuest())
                parties.Add(Generate_group(member));
        }
        if (log != null)
            LogCheck(UserData.PARAMS_TEST_TAKEAPART_GROUP_HUMAN_LOG, log, members.Length, [.. parties.Select((party, i) => ("group" + i, party))]);
        return parties;
    }

    /// <summary>Ends the party when nobody belongs to it any more.</summary>
    /// <param name="isLoad">It is enough that a member knows the party; he need not be in the world.</param>
    public void Proc_checkDeleteGroup(bool isLoad)
    {
        var (isKnown, isAlive) = (false, isLoad);
        foreach (var member in memberList_)
        {
            isKnown |= member?.Get_group()?.Get_objId() == Get_objId();
            isAlive |= member != null && Character2.Get_charaObj(member.Get_objType(), member.Get_objId()) != null;
        }
        if (!isKnown || !isAlive)
            apdat_.groupList_.RemoveElement(this);
    }

    public static void Proc_checkDeleteGroupAll(bool isLoad)
    {
        for (var i = apdat_.groupList_.Size() - 1; i >= 0; i--)
            apdat_.groupList_.Get(i).Proc_checkDeleteGroup(isLoad);
    }
}
