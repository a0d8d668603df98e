#pragma once
#include <QLatin1String>
#include <qnamespace.h>

class QAction;
class QKeySequence;
class QToolButton;

// Removes the Alt letter that Chinese texts have in brackets, which mean nothing outside a
// menu: "剪切(&T)" and "剪切(T)" become "剪切".
QString SinLetraAlt(QString szTexto);

// With bToolTip the action's tip shows the keys: "Cortar (Ctrl+X)".
void SetShortcutToAction(QAction *pAction, QKeySequence const &teclas, Qt::ShortcutContext contexto, bool bToolTip);

// Makes Alt+Down open the menu of a button, as in a combo box.
void AbreMenuConTecla(QToolButton *pBoton);

// Sets one of Qt's icons for print previews, by its name there ("zoom-in", "page-setup"…).
void setupActionIconQtPrintPreview(QAction *pAction, QLatin1String const &szNombre);
