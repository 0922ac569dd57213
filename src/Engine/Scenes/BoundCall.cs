namespace Vantoria.Engine;

/// <summary>A call that a template binds to an event; without a fixed argument it gets the raised value when it takes one.</summary>
sealed record BoundCall(Component Target, string Operation, object? FixedArgument = null)
{
    internal void Run() => Check(FixedArgument == null
        ? Operations.Call(Target, Operation)
        : Operations.Call(Target, Operation, FixedArgument));

    internal void Run(object? value) => Check(Operations.Call(Target, Operation, FixedArgument ?? value));

    void Check(bool hasOperation)
    {
        if (!hasOperation && Target != null)
            Log.Error($"{Target.GetType().Name} of {Target.Name} has no operation {Operation}, to which an event is bound.");
    }
}
