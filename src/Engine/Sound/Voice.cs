using Raylib_cs;

namespace Vantoria.Engine.Sound;

/// <summary>A playing sound, decoded a little in advance.</summary>
sealed unsafe class Voice
{
    /// <summary>
    /// Samples of each half of the device's buffer. Both last for more than a second: a screen that comes in holds the game up, but not its sound.
    /// </summary>
    const int Half = 4 * QoaFile.FrameSamples;

    /// <summary>The device is a little behind the game's clock: a sound that has ended is still to be heard to its end.</summary>
    const float Echo = 0.3f;

    /// <summary>Factor by which the library reduces a centred sound on each side.</summary>
    const float MiddleLoss = 0.6875f;

    static readonly List<Voice> all = [];
    static short[] half = [];

    readonly QoaFile file;
    readonly AudioStream stream;
    readonly short[] frame;
    readonly Widener? widener;
    int nextFrame, at, count;
    float volume = -1, pitch = 1, echo;
    bool loops, hasBegunAnew, isOut, isHeld;

    /// <param name="from">Seconds from the sound's beginning.</param>
    /// <param name="isWide">A sound of one channel is spread over both ears.</param>
    public Voice(QoaFile file, float from, bool isWide)
    {
        this.file = file;
        if (isWide && file.Channels == 1)
            widener = new(file.Rate);
        frame = new short[QoaFile.FrameSamples * file.Channels];
        var sample = Math.Clamp((int)(from * file.Rate), 0, file.Samples - 1);
        nextFrame = sample / QoaFile.FrameSamples;
        ReadFrame();
        at = sample % QoaFile.FrameSamples;
        Raylib.SetAudioStreamBufferSizeDefault(Half);
        stream = Raylib.LoadAudioStream((uint)file.Rate, 16, widener == null ? (uint)file.Channels : 2);
        all.Add(this);
    }

    public static void FeedAll()
    {
        for (var i = all.Count - 1; i >= 0; i--)
            if (all[i].isOut && (all[i].echo -= Time.RealFrame) <= 0)
                all[i].End();
            else
                all[i].Feed();
    }

    public static void PauseAll(bool paused)
    {
        foreach (var voice in all)
            if (!voice.isHeld)
                voice.Pause(paused);
    }

    public static void EndAll()
    {
        while (all.Count > 0)
            all[^1].End();
    }

    public void Set(float volume, float pitch, bool loops)
    {
        this.loops = loops;
        if (this.volume != volume)
            Raylib.SetAudioStreamVolume(stream, (this.volume = volume) / MiddleLoss);
        if (this.pitch != pitch)
            Raylib.SetAudioStreamPitch(stream, this.pitch = pitch);
    }

    public void Play()
    {
        Feed();
        Raylib.PlayAudioStream(stream);
    }

    /// <summary>Pauses this sound for its source, independent of a pause of all sounds.</summary>
    public void Hold(bool held) => Pause(isHeld = held);

    /// <summary>The sound has ended by the game's clock.</summary>
    public void RunOut()
    {
        // The next round may be on its way already.
        if (hasBegunAnew)
            End();
        else
            (isOut, echo) = (true, Echo);
    }

    public void End()
    {
        if (!all.Remove(this))
            return;
        Raylib.StopAudioStream(stream);
        Raylib.UnloadAudioStream(stream);
    }

    void Pause(bool paused)
    {
        if (paused)
            Raylib.PauseAudioStream(stream);
        else
            Raylib.ResumeAudioStream(stream);
    }

    void Feed()
    {
        while (Raylib.IsAudioStreamProcessed(stream))
        {
            var size = Half * file.Channels;
            if (half.Length < size)
                half = new short[size];
            var filled = 0;
            while (filled < size && (at < count || ReadFrame()))
            {
                var take = Math.Min(size - filled, (count - at) * file.Channels);
                frame.AsSpan(at * file.Channels, take).CopyTo(half.AsSpan(filled));
                filled += take;
                at += take / file.Channels;
            }
            if (filled == 0)
                return;
            half.AsSpan(filled, size - filled).Clear();
            fixed (short* samples = widener == null ? half : widener.Pass(half.AsSpan(0, size)))
                Raylib.UpdateAudioStream(stream, samples, Half);
        }
    }

    /// <summary>False at the end of a sound that does not loop.</summary>
    bool ReadFrame()
    {
        if (nextFrame == file.Frames)
        {
            if (!loops)
                return false;
            (nextFrame, hasBegunAnew) = (0, true);
        }
        (count, at) = (file.Read(nextFrame++, frame), 0);
        return true;
    }
}
