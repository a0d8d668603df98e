#pragma once
#include <QLatin1String>
#include <qnamespace.h>

class QAction;
class QKeySequence;
class QToolButton;

// Chinese names its Alt letter in brackets, which mean nothing outside a menu: "剪切(&T)" and "剪切(T)" become "剪切".
QString SinLetraAlt(QString szTexto);

// With bToolTip the action's tip shows the keys: "Cortar (Ctrl+X)".
void SetShortcutToAction(QAction *pAction, QKeySequence const &teclas, Qt::ShortcutContext contexto, bool bToolTip);

// For a button whose arrow drops a menu: Alt+Down does too, as in a combo box.
void AbreMenuConTecla(QToolButton *pBoton);

// One of Qt's print-preview pictures, by its name there ("zoom-in", "page-setup"…).
void setupActionIconQtPrintPreview(QAction *pAction, QLatin1String const &szNombre);
