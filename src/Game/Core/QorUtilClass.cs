namespace Vantoria.Game.Core;

/// <summary>Holds the small records that many screens use.</summary>
public class QorUtilClass
{
    /// <summary>A remaining time.</summary>
    public class RemineTime
    {
        public int secondTime, minutesTime, hourTime, dayTime;

        public bool ExistTime => secondTime > 0 || minutesTime > 0 || hourTime > 0 || dayTime > 0;

        public void Clear() => secondTime = minutesTime = hourTime = dayTime = 0;
    }
}
