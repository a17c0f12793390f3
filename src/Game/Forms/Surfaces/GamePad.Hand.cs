namespace surface;

// Where the player's hand goes. What comes up by itself waits for a press that is on its way.
partial class GamePad
{
    /// <summary>Updates in which a hand that keeps its pace is on the key, and for which it may rest there before it presses.</summary>
    const int Reach = 8, Rest = 20;

    /// <summary>Three seconds: nobody keeps the world waiting by playing with the mouse.</summary>
    const int LongestWait = 60;

    /// <summary>Both soft keys as the map has shown them last: left, top, width, height.</summary>
    readonly (int X, int Y, int W, int H)[] keysOfMap_ = new (int, int, int, int)[2];

    Point hand_ = Point.Null;
    bool isReaching_;

    /// <summary>Updates that the hand has been on a key, and for which the world has waited for it.</summary>
    int handOnKey_, waited_;

    /// <summary>The hand is about to press a soft key of the map.</summary>
    public bool IsHandOnItsWay => isReaching_ && waited_ <= LongestWait;

    /// <summary>Runs once for each update.</summary>
    public void FollowHand()
    {
        var (from, to) = (hand_, GetMouseCursor());
        hand_ = to;
        isReaching_ = false;
        if (!to.IsEmpty)
        {
            var isThere = IsOnKey(to.X, to.Y);
            handOnKey_ = isThere ? handOnKey_ + 1 : 0;
            isReaching_ = isThere ? handOnKey_ <= Rest
                : !from.IsEmpty && from != to && IsHeadingForKey(to.X, to.Y, to.X - from.X, to.Y - from.Y);
        }
        waited_ = isReaching_ ? waited_ + 1 : Math.Max(waited_ - 1, 0);
    }

    /// <summary>Beyond the edge the mouse stops.</summary>
    bool IsHeadingForKey(int x, int y, int dx, int dy)
    {
        var (right, bottom) = ((int)(width_ * 100 / scaleRatio_) - 1, (int)(height_ * 100 / scaleRatio_) - 1);
        for (var i = 1; i <= Reach; i++)
        {
            if (IsOnKey(Math.Clamp(x + i * dx, 0, right), Math.Clamp(y + i * dy, 0, bottom)))
                return true;
        }
        return false;
    }

    bool IsOnKey(int x, int y)
    {
        foreach (var key in keysOfMap_)
        {
            if (CheckHitPointRect(x, y, key.X, key.Y, key.W, key.H))
                return true;
        }
        return false;
    }
}
