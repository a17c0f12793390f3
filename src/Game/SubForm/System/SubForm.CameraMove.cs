/*
 * Runs a screen that closes itself once the view has reached its target, or as soon as there is
 * none. Update_cameraMove gets a guest and a position from FindCameraTarget and hands the position
 * to GameForm.Glide; until that returns true the screen stays open and the next update searches
 * again. If a guest was found, arrival also switches the game form and the camera to chasing him;
 * a bare position ends with the glide.
 */
namespace form;

// The view glides to what the story is about, and stays with it when it is a guest.
partial class SubForm
{
    public const int TYPE_CAMERAMOVE = 24;

    // What the view looks for.
    const int CameraToFirstGuest = 0, CameraToPlayer = 1, CameraToGlowing = 2, CameraToFirstShot = 3, CameraToBus = 4;
    internal const int CameraToPlace = 10;

    /// <summary>Step of a vehicle that has arrived.</summary>
    const int VehicleArrived = 3;

    void Update_cameraMove(int cameraMoveType)
    {
        formMan_.DrawAllForms();
        apdat_.frmGame_.Set_allDraw(2);
        // Anew in each update: guests walk on.
        var (guest, place) = FindCameraTarget(cameraMoveType);
        // Losing the target halfway, say because the guest has left the list, ends the screen too;
        // otherwise it would wait for ever. For a guest the goal's y is reduced by AboveTalk.
        if (place == null)
            Pop();
        else if (GameForm.Glide(apdat_.camera, place[0], place[1] - (guest == null ? 0 : apdat_.frmGame_.AboveTalk)))
        {
            if (guest != null)
            {
                apdat_.camera.Set_cursorChara(guest);
                apdat_.frmGame_.ChangeState(GameForm.STATE_CHASE_CHARA);
                apdat_.camera.ChangeState(Camera.STATE_CHASE);
            }
            Pop();
        }
    }

    /// <returns>Whom to follow, if anybody, and where he is; null: nobody is there.</returns>
    static (Character2 Guest, int[] Place) FindCameraTarget(int type)
    {
        // A goal of exactly 0, 0 counts as not set.
        if (type == CameraToPlace)
            return apdat_.frmGame_.cameraMoveGoalSpos is [0, 0] ? default : (null, apdat_.frmGame_.cameraMoveGoalSpos);
        if (type == CameraToBus)
        {
            foreach (var vehicle in apdat_.vehicleList_)
            {
                if (vehicle.paramI_[Character2.PARAMI_STEP] != VehicleArrived)
                    continue;
                // The caller glides to screen_pos_, so it is worked out from pos_ first.
                Camera.ConvertGlobalToScreen(vehicle.pos_, vehicle.screen_pos_);
                return (null, vehicle.screen_pos_);
            }
            return default;
        }
        // Without such a hole the test below fails for every guest and the result is empty.
        var course = type == CameraToFirstShot ? FindBegunHole() : null;
        foreach (var guest in apdat_.guestList_)
        {
            var isMeant = type switch
            {
                CameraToFirstGuest => StandsAtFirstGuestTile(guest),
                CameraToPlayer => IsPlayingAnywhere(guest),
                CameraToGlowing => guest.Is_aura(),
                CameraToFirstShot => course != null && IsPlaying(guest, course),
                _ => false,
            };
            if (isMeant)
                return (guest, guest.screen_pos_);
            // Just the head of the list counts here; later guests are not tried.
            if (type == CameraToFirstGuest)
                break;
        }
        return default;
    }

    /// <summary>
    /// A missing tile or missing chip data makes the chain null, which compares as false.
    /// </summary>
    static bool StandsAtFirstGuestTile(Character2 guest) =>
        guest.Tile?.Get_mapchipData(-1)?.IsSpProc(MapchipData.SPPROCTYPE_FIRST_GUESTEVENT) == true;

    static Course FindBegunHole()
    {
        foreach (var course in apdat_.courseList_)
        {
            if (!course.Is_creatingCourse() && course.paramI_[Course.PARAMI_GUEST_SHOTNUM] <= 1)
                return course;
        }
        return null;
    }

    static bool IsPlayingAnywhere(Character2 guest)
    {
        foreach (var course in apdat_.courseList_)
        {
            if (!course.Is_creatingCourse() && IsPlaying(guest, course))
                return true;
        }
        return false;
    }

    /// <summary>
    /// Matches by object id, not by reference.
    /// </summary>
    static bool IsPlaying(Character2 guest, Course course)
    {
        foreach (var group in course.groupList_)
        {
            foreach (var member in group.memberList_)
            {
                if (member.Get_objId() == guest.Get_objId())
                    return true;
            }
        }
        return false;
    }
}
