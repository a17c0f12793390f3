namespace game;

partial class GameUtil
{
    /// <summary>
    /// The sort of every ranking. It decides which of several equals comes first (2, 2′, 1 becomes 1, 2′, 2), and with that
    /// names of holes, orders of play and what is drawn on top: no other sort can stand in.
    /// </summary>
    /// <param name="isBefore">The first belongs strictly before the second.</param>
    public static void ExchangeSort<T>(Vector<T> list, Func<T, T, bool> isBefore)
    {
        for (var i = 0; i < list.Size() - 1; i++)
        {
            for (var j = list.Size() - 1; j > i; j--)
            {
                var (first, second) = (list.Get(i), list.Get(j));
                if (!isBefore(second, first))
                    continue;
                list.Set(second, i);
                list.Set(first, j);
            }
        }
    }
}
