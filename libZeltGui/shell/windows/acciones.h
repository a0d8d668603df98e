#pragma once
#include <QLatin1String>
#include <qnamespace.h>

class QAction;
class QKeySequence;

// Chinese names its Alt letter in brackets, which mean nothing outside a menu: "剪切(&T)" and "剪切(T)" become "剪切".
QString SinLetraAlt(QString szTexto);

// With bToolTip the action's tip shows the keys: "Cortar (Ctrl+X)".
void SetShortcutToAction(QAction *pAction, QKeySequence const &teclas, Qt::ShortcutContext contexto, bool bToolTip);

// One of Qt's print-preview pictures, by its name there ("zoom-in", "page-setup"…).
void setupActionIconQtPrintPreview(QAction *pAction, QLatin1String const &szNombre);
