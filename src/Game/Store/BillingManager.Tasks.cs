namespace system.billing.ui;

// From a purchase to what it grants. Whatever moment the game ends at, a purchase is granted once: before the store is asked
// to use it up, the save says so; before its task is carried out, the task is in the save.
partial class BillingManager
{
    /// <summary>The main thread found the store at work and left: it comes back in the next update.</summary>
    public bool IsUpdateWaiting { get; private set; }

    /// <param name="force">Also when there is one like it.</param>
    public bool AddApplyTask(ApplyTask task, bool force)
    {
        if (!force && SearchApplyTask(task) != -1)
            return false;
        applyTaskList_.Add(task);
        return true;
    }

    public int SearchApplyTask(BillingItem item, int type) => applyTaskList_.FindIndex(task => task.item_ == item && task.type_ == type);
    public int SearchApplyTask(ApplyTask task) => applyTaskList_.FindIndex(task.Equals);
    public bool RemoveApplyTask(BillingItem item, int type) => RemoveApplyTask(SearchApplyTask(item, type));
    public bool RemoveApplyTask(ApplyTask task) => RemoveApplyTask(SearchApplyTask(task));

    bool RemoveApplyTask(int index)
    {
        if (index != -1)
            applyTaskList_.RemoveAt(index);
        return index != -1;
    }

    public List<ApplyTask> GetApplyTaskList(bool game) => applyTaskList_.FindAll(task => task.IsGameApply() == game);

    /// <summary>Whether a product waits to be granted, or to be taken back.</summary>
    public bool CheckRegistApply(BillingItem item, int type)
    {
        if (item == null || SearchApplyTask(item, type) != -1 || item.Check(BillingItem.FLAG_GAMEONLY) && !CheckPlayingGame())
            return false;
        var isConsumable = item.Check(BillingItem.FLAG_CONSUME);
        return type == ApplyTask.TYPE_PROVISION
            ? (item.GetState() != BillingItem.STATE_SALE || item.consuming_) && (isConsumable || !item.provision_)
            : !isConsumable && item.GetState() != BillingItem.STATE_PURCHASED && item.provision_;
    }

    public bool CheckNextConsume() =>
        itemList_.Exists(item => item.Check(BillingItem.FLAG_CONSUME) && CheckRegistApply(item, ApplyTask.TYPE_PROVISION));

    /// <summary>Makes tasks of what waits. Products that are used up need <paramref name="notice"/>, since the store takes its time.</summary>
    /// <returns>Whether there are other tasks than before.</returns>
    public bool RegistApplyTask(bool notice)
    {
        // In this order: the main thread comes here with the first lock, and must not wait for a worker that has only the second.
        lock (UpdateApplyTask_lock)
        lock (RegistApplyTask_lock)
        {
            var count = applyTaskList_.Count;
            var isConsumed = false;
            EndConsumptionOfListed();
            foreach (var item in itemList_)
            {
                if (CheckRegistApply(item, ApplyTask.TYPE_PROVISION))
                {
                    if (item.Check(BillingItem.FLAG_CONSUME))
                    {
                        if (!notice || !UseUp(item))
                            continue;
                        isConsumed = true;
                    }
                    AddApplyTask(new ApplyTask(item, ApplyTask.TYPE_PROVISION, notice), false);
                }
                else if (CheckRegistApply(item, ApplyTask.TYPE_CANCEL))
                    AddApplyTask(new ApplyTask(item, ApplyTask.TYPE_CANCEL, notice), false);
            }
            if (isConsumed)
            {
                Try(VantoService.GetInstance().SaveAll);
                Try(ConnectRegistMarketPurchase);
            }
            return applyTaskList_.Count != count;
        }
    }

    /// <summary>
    /// The game was ended between its two saves: the game's already has the task, the store's still says that the product is
    /// being used up. Both are about one purchase.
    /// </summary>
    void EndConsumptionOfListed()
    {
        foreach (var item in itemList_)
        {
            if (item.consuming_ && SearchApplyTask(item, ApplyTask.TYPE_PROVISION) != -1)
                EndConsumption(item);
        }
    }

    bool UseUp(BillingItem item)
    {
        if (!item.consuming_)
        {
            item.consuming_ = true;
            var service = VantoService.GetInstance();
            if (!Try(item.Check(BillingItem.FLAG_GAMEONLY) ? service.SaveAll : service.Save))
            {
                item.consuming_ = false;
                return false;
            }
        }
        // What fails here stays in consumption, and is tried again on the next pass.
        var isConsumed = item.recovery_;
        if (!isConsumed && !(Try(() => isConsumed = Consume(item)) && isConsumed))
            return false;
        EndConsumption(item);
        return true;
    }

    void EndConsumption(BillingItem item)
    {
        item.recovery_ = false;
        item.ChangeState(BillingItem.STATE_SALE);
        AddPurchaseLog(item.GetProductId(), PurchaseRecord.CONSUME, item.GetPurchase());
        item.consuming_ = false;
    }

    static bool Try(Action step)
    {
        try
        {
            step();
            return true;
        }
        catch (Exception e)
        {
            Log.Info(e);
            return false;
        }
    }

    /// <summary>Grants and takes back whatever the game allows now.</summary>
    public void UpdateApplyTask(bool notice)
    {
        if (!IsInitialized())
            return;
        // A worker that holds the lock may wait for the main thread to save: the main thread never waits for it.
        IsUpdateWaiting = false;
        if (!UiThread.IsCurrent)
            UpdateApplyTask_lock.Enter();
        else if (!UpdateApplyTask_lock.TryEnter())
        {
            IsUpdateWaiting = true;
            return;
        }
        try
        {
            var isPlaying = CheckPlayingGame();
            RegistApplyTask(notice);
            for (var i = 0; i < applyTaskList_.Count; i++)
            {
                var task = applyTaskList_[i];
                if (task.lock_ || task.IsGameApply() && !isPlaying)
                    continue;
                task.lock_ = true;
                // What was carried out has left the list, and may have changed the rest of it.
                if (ExecuteApplyTask(task))
                    i = -1;
                else
                    task.lock_ = false;
            }
        }
        finally
        {
            UpdateApplyTask_lock.Exit();
        }
    }

    public virtual bool ExecuteApplyTask(ApplyTask task)
    {
        if (task.type_ == ApplyTask.TYPE_PROVISION)
            Provisioning(task);
        else if (task.type_ == ApplyTask.TYPE_CANCEL)
            Cancel(task);
        return true;
    }

    public virtual void Provisioning(ApplyTask task)
    {
        RemoveApplyTask(task);
        if (task.item_ is { } item)
        {
            item.SetProvision(true);
            AddPurchaseLog(item.GetProductId(), PurchaseRecord.PROVISION, item.GetPurchase());
            if (item.purchaseNow_)
                TellServer();
            item.purchaseNow_ = false;
        }
        VantoBase.GetInstance().SetReserveSave(task.IsGameApply());
    }

    void TellServer()
    {
        if (UiThread.IsCurrent)
            new JThread(() => Try(ConnectRegistMarketPurchase)).Start();
        else
            Try(ConnectRegistMarketPurchase);
    }

    public virtual void Cancel(ApplyTask task)
    {
        RemoveApplyTask(task);
        if (task.item_ is { } item)
        {
            item.SetProvision(false);
            if (item.Check(BillingItem.FLAG_CONSUME))
                AddPurchaseLog(item.GetProductId(), PurchaseRecord.CONSUME, item.GetPurchase());
        }
        VantoBase.GetInstance().SetReserveSave(task.IsGameApply());
    }
}
