namespace form;

partial class SubForm
{
    /// <param name="list">Takes what guests wish for.</param>
    public static void Create_guestRequestList(Vector list, bool addLessonAll, bool isClearWindow) { }
}
