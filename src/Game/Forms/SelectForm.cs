/*
 * Keeps the chosen entry in select_, which touch areas read and write as VALUE_SELECT. Types are
 * masked with ValueTypes first, and other kinds go on to the base class.
 */
namespace form;

/// <summary>A screen whose touch areas choose one of its entries.</summary>
public abstract class SelectForm(int id) : MyFormBase(id)
{
    protected int select_;

    public override int GetTouchValue(int type, int index) =>
        (type & ValueTypes) == GameView.VALUE_SELECT ? select_ : base.GetTouchValue(type & ValueTypes, index);

    public override void SetTouchValue(int type, int value)
    {
        if ((type & ValueTypes) == GameView.VALUE_SELECT)
            select_ = value;
        else
            base.SetTouchValue(type & ValueTypes, value);
    }
}
