namespace form;

// Places in the work arrays of a lesson's shots, and words for them.
partial class SubForm
{
    const int WORKI_LANEWVER_BACK_PX = 0;
    const int WORKI_LANEWVER_SWING_CNT = 1;

    /// <summary>One for each ball.</summary>
    const int WORKI_LANEWVER_BALL_DRAW1 = 2;
    const int WORKI_LANEWVER_BALL_DRAW2 = 3;
    const int WORKI_LANEWVER_BALL_DRAW3 = 4;
    const int WORKI_LANEWVER_PIN_POSX1 = 5;
    const int WORKI_LANEWVER_PIN_POSX2 = 6;
    const int WORKI_LANEWVER_BALL_PATINCUP = 7;
    const int WORKI_LANEWVER_GET_TRESURE = 8;
    const int WORKI_LANEWVER_DIVER_YARD = 9;
    const int WORKI_LANEWVER_MAX = 10;

    const int WORKI2_LANEWVER_SHOT_TIME = 0;
    const int WORKI2_LANEWVER_SHOT_WAIT = 1;
    const int WORKI2_LANEWVER_SHOT_EASING = 2;
    const int WORKI2_LANEWVER_SHOT_TARGET = 3;
    const int WORKI2_LANEWVER_SHOT_RET = 4;
    const int WORKI2_LANEWVER_SHOT_EFFNUM = 5;
    const int WORKI2_LANEWVER_SHOT_FUKIDASHI = 6;
    const int WORKI2_LANEWVER_SHOT_MAX = 7;

    const int WORKF2_LANEWVER_BALL_PX = 0;
    const int WORKF2_LANEWVER_BALL_PY = 1;
    const int WORKF2_LANEWVER_BALL_PZ = 2;
    const int WORKF2_LANEWVER_BALL_VX = 3;
    const int WORKF2_LANEWVER_BALL_VY = 4;
    const int WORKF2_LANEWVER_BALL_VZ = 5;
    const int WORKF2_LANEWVER_BALL_AX = 6;
    const int WORKF2_LANEWVER_BALL_AY = 7;
    const int WORKF2_LANEWVER_BALL_AZ = 8;
    const int WORKF2_LANEWVER_MAX = 9;

    ref int LessonStage => ref anime_[0];
    ref int LessonStageTime => ref anime_[1];
    ref int ShotStep => ref anime_[2];
    ref int ShotStepTime => ref anime_[3];

    /// <summary>How far the view has moved along the lane.</summary>
    ref int LaneScroll => ref workI_[WORKI_LANEWVER_BACK_PX];

    /// <summary>Updates since the swing began.</summary>
    ref int SwingTime => ref workI_[WORKI_LANEWVER_SWING_CNT];
    ref int IsHoled => ref workI_[WORKI_LANEWVER_BALL_PATINCUP];
    ref int BringsPresent => ref workI_[WORKI_LANEWVER_GET_TRESURE];
    ref int DriveYards => ref workI_[WORKI_LANEWVER_DIVER_YARD];

    LessonShot GetShot(int shot) => new(workAry_[shot]);
    LessonBall GetBall(int shot) => new(workAryF_[shot]);

    /// <summary>The meter of a shot, and how the shot was. The meter goes up to 100.</summary>
    readonly struct LessonShot(int[] slots)
    {
        /// <summary>Updates in which the meter fills.</summary>
        public ref int FillTime => ref slots[WORKI2_LANEWVER_SHOT_TIME];

        /// <summary>Updates for which it stays empty before it fills again.</summary>
        public ref int EmptyTime => ref slots[WORKI2_LANEWVER_SHOT_WAIT];
        public ref int Easing => ref slots[WORKI2_LANEWVER_SHOT_EASING];
        public ref int Target => ref slots[WORKI2_LANEWVER_SHOT_TARGET];

        /// <summary>Where the player stopped it.</summary>
        public ref int Power => ref slots[WORKI2_LANEWVER_SHOT_RET];
        public ref int Gain => ref slots[WORKI2_LANEWVER_SHOT_EFFNUM];

        /// <summary>0 poor, 1 good, 2 great.</summary>
        public ref int Grade => ref slots[WORKI2_LANEWVER_SHOT_FUKIDASHI];

        public int GetMeter(int time)
        {
            time %= FillTime + EmptyTime;
            return time <= FillTime ? Graph.Easing(0, 100, FillTime, time, Easing) : 0;
        }
    }

    /// <summary>A ball on the lane: X along it, Y up, Z away from the player. Speeds are per update.</summary>
    readonly struct LessonBall(float[] slots)
    {
        public ref float X => ref slots[WORKF2_LANEWVER_BALL_PX];
        public ref float Y => ref slots[WORKF2_LANEWVER_BALL_PY];
        public ref float Z => ref slots[WORKF2_LANEWVER_BALL_PZ];
        public ref float SpeedX => ref slots[WORKF2_LANEWVER_BALL_VX];
        public ref float SpeedY => ref slots[WORKF2_LANEWVER_BALL_VY];
        public ref float SpeedZ => ref slots[WORKF2_LANEWVER_BALL_VZ];
        public ref float Gravity => ref slots[WORKF2_LANEWVER_BALL_AY];

        public void Move()
        {
            for (var axis = 0; axis < 3; axis++)
            {
                slots[WORKF2_LANEWVER_BALL_VX + axis] += slots[WORKF2_LANEWVER_BALL_AX + axis];
                slots[axis] += slots[WORKF2_LANEWVER_BALL_VX + axis];
            }
        }

        public void Hop(float height, int time) => (SpeedY, Gravity) = (GameUtil.SetVStop(height, time), GameUtil.SetAStop(height, time));
        public float GetDistance(float x, float z) => MathF.Sqrt((X - x) * (X - x) + (Z - z) * (Z - z));
    }
}
