using System.Linq.Expressions;
using System.Reflection;

namespace vanto.nexa.util;

/// <summary>Runs jobs one after another on a worker, while the caller waits and others read the progress.</summary>
public class ResourceLoader
{
    readonly List<LoadTask> tasks_ = [];

    /// <summary>Takes the place of a job with the same name or, without a name, for the same field.</summary>
    public void Add(LoadTask task)
    {
        var index = tasks_.FindIndex(other => task.Name != null ? other.Name == task.Name : other.FieldInfo == task.FieldInfo);
        if (index < 0)
            tasks_.Add(task);
        else
            tasks_[index] = task;
    }

    public void Add(LoadTask.TaskMethod method, string name) => Add(new LoadTask(method, name));
    public void Add(Expression<Func<ResourceManager>> e, string resName, object obj) => Add(new LoadTask(GetField(obj, e), resName, obj, null));
    public void Add(Expression<Func<ResourceManager>> e, int resRecord, object obj, ResourceManager res) => Add(new LoadTask(GetField(obj, e), resRecord, obj, res));

    /// <summary>The field that an expression like <c>() => game.images</c> reads.</summary>
    /// <param name="obj">The field's owner, unless it is static.</param>
    public static FieldInfo GetField(object obj, Expression<Func<ResourceManager>> e)
    {
        if (e.Body is not MemberExpression { Member: FieldInfo field } access)
            throw new Exception("見つかりません");
        if (!field.IsStatic && obj == null)
            throw new Exception(((access.Expression as MemberExpression)?.Member.Name ?? "this") + " を引数 obj に渡して下さい。");
        return field;
    }

    /// <summary>Percent.</summary>
    public int Progress => tasks_.Count == 0 ? 0 : tasks_.Count(task => task.state_ == LoadTask.States.Complete) * 100 / tasks_.Count;

    /// <summary>
    /// Runs the jobs that have not succeeded yet. When all are through, the first error is raised again. Not for the thread
    /// that draws: packs need it to make their pictures.
    /// </summary>
    public void StartLoading()
    {
        if (IApplication.GetCurrentApp() != null && UiThread.IsCurrent)
            throw new InvalidOperationException("Loading waits for the thread that draws, so it can't run there.");
        var waiting = tasks_.Where(task => task.state_ != LoadTask.States.Complete).ToArray();
        foreach (var task in waiting)
            (task.state_, task.error_) = (LoadTask.States.Loading, null);
        var worker = new Thread(() => Array.ForEach(waiting, CallBack)) { IsBackground = true, Name = nameof(ResourceLoader) };
        worker.Start();
        while (waiting.Any(task => task.state_ == LoadTask.States.Loading))
            JThread.Sleep(10);
        if (waiting.FirstOrDefault(task => task.state_ == LoadTask.States.Failure) is { } failed)
            throw failed.error_;
    }

    public void CallBack(object obj)
    {
        var task = (LoadTask)obj;
        try
        {
            task.Execute();
            task.state_ = LoadTask.States.Complete;
        }
        catch (Exception e)
        {
            task.error_ = e;
            task.state_ = LoadTask.States.Failure;
        }
    }
}
