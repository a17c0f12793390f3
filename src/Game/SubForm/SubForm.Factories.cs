namespace form;

partial class SubForm
{
    /// <param name="values">Prize kind, id or amount, count, giver, character, 0.</param>
    public static SubForm Make_getObj_event(int presentation, int[] values) => new(TYPE_GETOBJ_EVENT) { workI_ = [presentation, .. values] };
}
