namespace form;

// The view glides to the guest whom the story is about.
partial class SubForm
{
    /// <summary>A guest who walks away faster than the view follows must not hold up the story.</summary>
    const int LongestGlide = 100;

    void Update_type_cameraMove()
    {
        formMan_.DrawAllForms();
        if (apdat_.guestList_.IsEmpty() || frame_ > LongestGlide)
        {
            Pop(0);
            return;
        }
        var place = apdat_.guestList_.Get(0).screen_pos_;
        if (GameForm.Glide(apdat_.camera, place[0], place[1]))
            Pop(0);
    }
}
