namespace vanto.nexa.ui;

// Pushed matrices act around each element's own position: an element at (x, y) is drawn at (0, 0), transformed, and only
// then moved to (x, y). Local coordinate systems do the same for a whole group of elements.
partial class Graphics
{
    /// <summary>One pushed matrix, and all those below it in one.</summary>
    readonly record struct Level(Matrix Own, Matrix Below);

    /// <param name="Begin">Level at which a system opened inside this one is inserted.</param>
    /// <param name="Index">Level that holds the position of this one.</param>
    readonly record struct LocalCoordinate(int Begin, int Index);

    Level[] localMatrixStack_ = [];

    /// <summary>The top level, -1 = none.</summary>
    int localMatrixIndex_ = -1;

    readonly StateStack<LocalCoordinate> localCoordinates_ = new();

    /// <summary>For each open render-matrix bracket whether it moved anything, and what was there before.</summary>
    readonly StateStack<bool> renderMatrixEnable_ = new();
    readonly StateStack<Matrix> backupWorldMatrix_ = new();

    void ResetLocalMatrices()
    {
        localMatrixIndex_ = -1;
        localCoordinates_.Clear();
        renderMatrixEnable_.Clear();
        backupWorldMatrix_.Clear();
    }

    public void UpdateScreenMatrix()
    {
        if (localMatrixIndex_ < 0)
            screenMatrix_.Set(worldMatrix_);
        else
        {
            var (own, below) = localMatrixStack_[localMatrixIndex_];
            screenMatrix_.SetConcat(own, below).PostConcat(worldMatrix_);
        }
    }

    /// <summary>The matrix is copied.</summary>
    public void PushMatrix(Matrix matrix)
    {
        var level = localMatrixIndex_ + 1;
        if (level == localMatrixStack_.Length)
        {
            Array.Resize(ref localMatrixStack_, level + 1);
            localMatrixStack_[level] = new Level(new Matrix(), new Matrix());
        }
        localMatrixIndex_ = level;
        UpdateBelow(level);
        SetMatrix(matrix);
    }

    void UpdateBelow(int level)
    {
        var below = localMatrixStack_[level].Below;
        if (level == 0)
            below.Reset();
        else
            below.SetConcat(localMatrixStack_[level - 1].Own, localMatrixStack_[level - 1].Below);
    }

    public void PopMatrix()
    {
        if (localMatrixIndex_ >= 0)
            localMatrixIndex_--;
        else
            Log.Info("PopMatrix の呼び出し回数が PushMatrix を超えています", null);
        UpdateScreenMatrix();
    }

    Matrix TopMatrix => localMatrixIndex_ < 0 ? worldMatrix_ : localMatrixStack_[localMatrixIndex_].Own;

    /// <summary>Replaces the top matrix, or origin, scale and render rectangle in one when none is pushed. Null: no transform.</summary>
    public void SetMatrix(Matrix m)
    {
        if (m == null)
            TopMatrix.Reset();
        else
            TopMatrix.Set(m);
        UpdateScreenMatrix();
    }

    public Matrix GetMatrix(Matrix dst) => (dst ?? new Matrix()).Set(TopMatrix);

    /// <summary>Puts a matrix below those from the index on.</summary>
    public void InsertMatrix(int index, Matrix matrix)
    {
        PushMatrix(null);
        for (var i = localMatrixIndex_; i > index; i--)
            localMatrixStack_[i].Own.Set(localMatrixStack_[i - 1].Own);
        localMatrixStack_[index].Own.Set(matrix);
        UpdateLevelsFrom(index);
    }

    public void RemoveMatrix(int index)
    {
        for (var i = index; i < localMatrixIndex_; i++)
            localMatrixStack_[i].Own.Set(localMatrixStack_[i + 1].Own);
        localMatrixIndex_--;
        UpdateLevelsFrom(index);
    }

    void UpdateLevelsFrom(int index)
    {
        for (var i = index; i <= localMatrixIndex_; i++)
            UpdateBelow(i);
        UpdateScreenMatrix();
    }

    public bool CheckLocalMatrix() => localMatrixIndex_ >= 0 || localCoordinates_.Count > 0;
    public bool CheckLocalCoordinate() => localCoordinates_.Count > 0;

    public void ClearLocalMatrix()
    {
        localMatrixIndex_ = -1;
        UpdateScreenMatrix();
    }

    /// <summary>All pushed matrices in one.</summary>
    public Matrix GetLocalMatrix(Matrix dst)
    {
        dst ??= new Matrix();
        if (localMatrixIndex_ < 0)
            return dst.Reset();
        var (own, below) = localMatrixStack_[localMatrixIndex_];
        return dst.SetConcat(own, below);
    }

    /// <summary>
    /// Every drawing operation stands between this and <see cref="EndRenderMatrix"/>. With matrices pushed, the position
    /// becomes part of the transform and (0, 0) is left to draw at.
    /// </summary>
    public bool BeginRenderMatrix(ref float x, ref float y)
    {
        if (!CheckLocalMatrix())
            return false;
        var isMoved = x != 0 || y != 0;
        renderMatrixEnable_.Push() = isMoved;
        if (!isMoved)
            return true;
        ref var backup = ref backupWorldMatrix_.Push();
        (backup ??= new Matrix()).Set(worldMatrix_);
        if (CheckLocalCoordinate())
            BeginLocalCoordination(x, y);
        else
        {
            worldMatrix_.PreTranslate(x, y);
            UpdateScreenMatrix();
        }
        x = y = 0;
        return true;
    }

    public void EndRenderMatrix()
    {
        if (renderMatrixEnable_.Count == 0 || !renderMatrixEnable_.Pop())
            return;
        worldMatrix_.Set(backupWorldMatrix_.Pop());
        if (CheckLocalCoordinate())
            EndLocalCoordination();
        else
            UpdateScreenMatrix();
    }

    /// <summary>What is drawn up to <see cref="EndLocalCoordination"/> counts from (x, y), and matrices pushed before turn it around there.</summary>
    public void BeginLocalCoordination(float x, float y)
    {
        var index = 0;
        if (localCoordinates_.Count > 0)
        {
            var outer = localCoordinates_.Pop();
            localCoordinates_.Push() = outer;
            index = outer.Begin;
        }
        InsertMatrix(index, Matrix.TranslateTemporary(x, y));
        localCoordinates_.Push() = new LocalCoordinate(localMatrixIndex_ + 1, index);
    }

    public void BeginLocalCoordination() => BeginLocalCoordination(0, 0);

    // These forms open a system only where matrices are at work, and then leave 0 to draw at. End it in either case: where
    // none was opened, none is open.

    public void BeginLocalCoordination(ref float x, ref float y)
    {
        if (!CheckLocalMatrix())
            return;
        BeginLocalCoordination(x, y);
        x = y = 0;
    }

    public void BeginLocalCoordination(ref float x)
    {
        var y = 0f;
        BeginLocalCoordination(ref x, ref y);
    }

    public void BeginLocalCoordination(ref int x, ref int y)
    {
        if (!CheckLocalMatrix())
            return;
        UpdateGLClip();
        BeginLocalCoordination(x, y);
        x = y = 0;
    }

    public void BeginLocalCoordination(ref int x)
    {
        var y = 0;
        BeginLocalCoordination(ref x, ref y);
    }

    public void EndLocalCoordination()
    {
        if (localCoordinates_.Count > 0)
            RemoveMatrix(localCoordinates_.Pop().Index);
    }
}
