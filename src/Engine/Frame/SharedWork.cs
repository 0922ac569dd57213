namespace Vantoria.Engine;

/// <summary>
/// Computes several results on all cores while the caller takes part. Unlike <see cref="Parallel"/>, it never waits for helpers that have not begun:
/// while assets are being loaded, every thread of the pool may be busy for a long time.
/// </summary>
static class SharedWork
{
    public static T[] Run<T>(int count, Func<int, T> compute)
    {
        var work = new Round<T>(compute, new T[count]);
        for (var helper = 1; helper < Math.Min(count, Environment.ProcessorCount); helper++)
            ThreadPool.UnsafeQueueUserWorkItem(work, preferLocal: false);
        return work.Finish();
    }

    sealed class Round<T>(Func<int, T> compute, T[] results) : IThreadPoolWorkItem
    {
        int begun, ended;
        Exception? fault;

        public void Execute()
        {
            for (int i; (i = Interlocked.Increment(ref begun) - 1) < results.Length;)
            {
                try
                {
                    results[i] = compute(i);
                }
                catch (Exception e)
                {
                    fault = e;
                }
                Interlocked.Increment(ref ended);
            }
        }

        public T[] Finish()
        {
            Execute();
            SpinWait.SpinUntil(() => Volatile.Read(ref ended) == results.Length);
            return fault == null ? results : throw new AggregateException(fault);
        }
    }
}
