/*
 * Tests the order in which TaskController runs its tasks, and that stored tasks go on after
 * loading. The handler Do writes "id:frame" for each step and decides when a task ends; Update
 * runs one frame and returns its steps as one line. So "1:1 2:0" means that task 1 took its second
 * step and task 2 its first in the same frame.
 */
using java.io;
using vanto.nexa.task;
using Task = vanto.nexa.task.Task;

namespace Larkmoor.Tests.Framework.App;

public class TaskControllerTest
{
    static readonly Id One = new(1), Two = new(2), Three = new(3);

    readonly List<string> log = [];

    /// <summary>Task 1 ends in its step n when its parameter is n; the others at once.</summary>
    bool Do(TaskController tasks, Task task, ref bool finish)
    {
        log.Add($"{task.Id.Value}:{task.Frame}");
        // Frames count from 0, so a parameter of 1 takes two steps. Without parameters the limit
        // is 0 and the first step is the last.
        finish = task.Frame >= (task.I?[0] ?? 0);
        return true;
    }

    string Update(TaskController tasks)
    {
        log.Clear();
        tasks.Update();
        return string.Join(' ', log);
    }

    [Fact]
    public void What_follows_a_finished_task_begins_in_the_same_frame()
    {
        var tasks = new TaskController(Do);
        tasks.Add(new Task(One, [1]));
        // A task without an id leaves no step in the log and costs no frame: task 2 still begins
        // when task 1 ends.
        tasks.Add(new Task());
        tasks.Add(new Task(Two, [0]));
        Assert.Equal("1:0", Update(tasks));
        Assert.Equal("1:1 2:0", Update(tasks));
        Assert.True(tasks.Empty);
    }

    [Fact]
    public void Children_run_side_by_side_before_their_parent_goes_on()
    {
        var tasks = new TaskController((TaskController all, Task task, ref bool finish) =>
        {
            Do(all, task, ref finish);
            // Only the first step of task 1 adds children; later steps would add them again.
            if (task.Id != 1 || task.Frame > 0)
                return true;
            finish = false;
            foreach (var id in new[] { Two, Three })
            {
                all.BeginChilds();
                // The parameter is id - 2, so Two ends in its first step and Three in its second.
                all.Add(new Task(id, [id.Value - 2]));
                all.EndChilds();
            }
            return true;
        });
        tasks.Add(new Task(One, [2]));
        // The parent takes two steps in this frame, one that adds the children and one after they
        // have run. It does not wait for Three, which is still there in the next frame.
        Assert.Equal("1:0 2:0 3:0 1:1", Update(tasks));
        Assert.Equal([One, Three], tasks.SearchAll(1).Concat(tasks.SearchAll(3)).Select(task => task.Id));
        Assert.Equal("3:1 1:2", Update(tasks));
        Assert.True(tasks.Empty);
    }

    [Fact]
    public void A_task_in_front_of_the_running_one_is_not_lost()
    {
        var tasks = new TaskController((TaskController all, Task task, ref bool finish) =>
        {
            if (task.Id == 1)
            {
                // Task 1 puts Two in front of itself and ends in the same step; removing it must
                // not take Two along, which still runs in this frame.
                all.BeginInsert();
                all.Add(new Task(Two, [0]));
            }
            return Do(all, task, ref finish);
        });
        tasks.Add(new Task(One, [0]));
        Assert.Equal("1:0 2:0", Update(tasks));
        Assert.True(tasks.Empty);
    }

    [Fact]
    public void Phases_follow_one_another()
    {
        var task = new Task { Frame = 10 };
        var phases = task.FrameChecker;
        phases.Init(task);
        // The calls run from left to right. Frame 10 is the first one past a phase of 10 frames
        // counted from 0, hence false; the two calls after it are true at that frame.
        Assert.Equal([false, true, true], [phases.Check(10), phases.Check(0), phases.End(5)]);
        Assert.False(phases.IsFinished());
    }

    [Fact]
    public void Stored_tasks_go_on_where_they_were()
    {
        var tasks = new TaskController(Do);
        // One value of each kind, with a null among the strings, to see that all of them come
        // back.
        tasks.Add(new Task(One, [1], [2], [.5f], ["a", null!], new Size(3, 4)) { Paint = new Task.PaintInfo(true).SetArgs([7]) });
        tasks.BeginChilds();
        tasks.Add(new Task(Two, [1]));
        tasks.EndChilds();
        // A string in Opt is lost in the stream and comes back as null, while the Size above is
        // kept.
        tasks.Add(new Task(Three, [0]) { Opt = "not stored" });
        // One step before storing, so that the tasks are written in the middle of their run and
        // not at frame 0.
        Update(tasks);

        var stored = new ByteArrayOutputStream();
        tasks.Serialize(stored);
        var loaded = new TaskController(Do);
        loaded.Deserialize(new ByteArrayInputStream(stored.ToByteArray()));
        Assert.Equal((new Size(3, 4), 7, "a", null), (loaded.First.Opt, loaded.First.Paint.Args[0], loaded.First.S[0], loaded.Last.Opt));
        // The tuples are evaluated from left to right: two frames of the stored tasks, then two of
        // the loaded ones, which must give the same lines.
        Assert.Equal((Update(tasks), Update(tasks)), (Update(loaded), Update(loaded)));

        loaded.Add(new Task(One, null));
        // Reading a lone zero byte leaves the task that was added before in its place.
        loaded.Deserialize(new ByteArrayInputStream([0]));
        Assert.Equal(One, loaded.FirstId);
    }
}
