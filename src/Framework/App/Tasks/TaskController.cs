namespace vanto.nexa.task;

/// <summary>
/// Runs a chain of tasks, one after the other and each for as many frames as it needs. Its method does the work; it may add
/// tasks, which come right behind the one that runs.
/// </summary>
public class TaskController : ISerializable
{
    /// <param name="finish">Set it to end the task.</param>
    public delegate bool DoTask(TaskController controller, Task task, ref bool finish);

    DoTask doTask_;
    Task first_;
    /// <summary>The next task is added behind this one; null: at the end.</summary>
    Task pointer_;
    Stack<Task> stack_;
    bool beginInsert_;

    public TaskController(DoTask method) => doTask_ = method;
    public void SetDoTaskMethod(DoTask method) => doTask_ = method;

    public Task First => first_;
    public Id FirstId => first_?.Id ?? Id.Empty;
    public bool Empty => first_ == null;
    public Task Last => Chain(first_).LastOrDefault();
    public int GetTotal() => Chain(first_).Count();

    protected virtual void OnBeginTask() { }
    protected virtual void OnEndTask() { }

    /// <summary>One frame. What follows a finished task begins in the same frame.</summary>
    public void Update()
    {
        if (first_ == null)
            return;
        OnBeginTask();
        while (first_ is { } head && Step(head))
        {
            // Not when the step has put another one in front, or cleared all.
            if (first_ == head)
                first_ = head.Next;
        }
        OnEndTask();
    }

    /// <returns>The task has finished.</returns>
    bool Step(Task task)
    {
        do
            StepChilds(task.Childs);
        while (task.Id != -1 && Run(task));
        return task.IsFinished;
    }

    void StepChilds(List<Task> childs)
    {
        for (var i = 0; i < childs.Count;)
        {
            if (!Step(childs[i]))
                i++;
            else if (childs[i].Next is { } next)
                childs[i] = next;
            else
                childs.RemoveAt(i);
        }
    }

    /// <returns>The task has got its first children, which take their step in this frame too, and then it takes another.</returns>
    bool Run(Task task)
    {
        pointer_ = task;
        task.Frame++;
        task.Count++;
        if (task.Paint is { AutoReset: true })
            task.Paint.Reset();
        task.FrameChecker.Init(task);
        var hadChilds = task.Childs.Count > 0;
        var finish = doTask_ == null;
        try
        {
            doTask_?.Invoke(this, task, ref finish);
        }
        catch (Exception e)
        {
            Log.Info("タスクの実行に失敗しました:" + task + " : " + e, null);
            throw;
        }
        finally
        {
            pointer_ = null;
        }
        if (finish)
            task.Id = Id.Empty;
        return !finish && !hadChilds && task.Childs.Count > 0;
    }

    public void Clear() => first_ = pointer_ = null;

    /// <summary>The next task comes before all others.</summary>
    public void BeginInsert() => beginInsert_ = true;

    public Task Add(Task add)
    {
        if (beginInsert_ || first_ == null)
        {
            add.Next = first_ ?? add.Next;
            first_ = add;
            beginInsert_ = false;
        }
        else if (pointer_ != null)
            (add.Next, pointer_.Next) = (pointer_.Next, add);
        else
            Last.Next = add;
        return pointer_ = add;
    }

    /// <summary>Ends the task, once its children have ended.</summary>
    public void Remove(Task task) => task.Id = Id.Empty;

    /// <summary>Tasks added until <see cref="EndChilds"/> run before the last one goes on.</summary>
    public void BeginChilds()
    {
        if (first_ == null)
            Add(new Task());
        var parent = pointer_ ?? first_;
        (stack_ ??= new()).Push(parent);
        // The empty head gives the first of them something to follow.
        parent.Childs.Add(pointer_ = new Task());
    }

    public void EndChilds()
    {
        if (stack_ != null && stack_.TryPop(out var parent))
            pointer_ = parent;
    }

    static IEnumerable<Task> Chain(Task task)
    {
        for (; task != null; task = task.Next)
            yield return task;
    }

    /// <summary>Each task before its children, and these before what follows it.</summary>
    static IEnumerable<Task> All(Task head) => Chain(head).SelectMany(task => task.Childs.SelectMany(All).Prepend(task));

    public Task Search(int id) => All(first_).FirstOrDefault(task => task.Id == id);
    public Task[] SearchAll(int id) => [.. All(first_).Where(task => task.Id == id)];

    public void Serialize(OutputStream os) => StreamUtil.WriteObject(os, first_);

    /// <summary>Data without tasks leaves those that there are.</summary>
    public void Deserialize(InputStream stream) => first_ = StreamUtil.ReadObject<Task>(stream) ?? first_;

    public override string ToString() => string.Join('\n', Chain(first_).Select((task, k) => $"[{k}] {task}"));
}
