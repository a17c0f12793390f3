namespace game;

// How a guest strikes the ball.
partial class Character2
{
    public Ball Get_ball() => ball_;

    /// <param name="ball">Null takes the ball away; it does not change.</param>
    public void Set_ball(Ball ball)
    {
        ball_ = ball;
        ball?.Set_chara(this);
    }
}
