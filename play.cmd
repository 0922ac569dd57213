@rem The same as play, for Windows.
@if "%~1"=="--help" type "%~dp0src\Desktop\options.txt" & exit /b
@where dotnet >nul 2>nul || (echo Please install the .NET 10 SDK.& pause & exit /b 1)
@if not exist "%~dp0out\made" echo Vantoria is made ready. The first time takes about a minute.
@rem The compiler's server starts with the builder: it watches its own methods otherwise, which doubles its work.
@setlocal & set DOTNET_TieredPGO=0
@rem A window that a double click has opened would close with the error in it.
@dotnet run "%~dp0make.cs" title && dotnet "%~dp0out\game\Vantoria.dll" %* || pause
