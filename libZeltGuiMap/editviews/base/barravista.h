#pragma once
#include "shell/vcgestorrecursos.h"
#include <QToolBar>
#include <functional>

class QMainWindow;
class VCMapObjeto;

// Creates the toolbar of an edit view. AddAccionDeVista() adds an action to it, whose
// shortcut works while the focus is in the view.
QToolBar *CreaBarraDeVista(QMainWindow *pVista, QString const &szTitulo, char const *pszNombre);
QAction *AddAccionDeVista(QToolBar *pBarra, QIcon const &icono, QString const &szTexto, QKeySequence const &teclas,
                          std::function<void()> const &ejecuta);
QAction *AddAccionDeVista(QToolBar *pBarra, VCGestorRecursos::EIdIcono eIcono, QString const &szTexto, QKeySequence const &teclas,
                          std::function<void()> const &ejecuta);
void PonMenuDeBarra(QWidget *pWidget, QToolBar const *pBarra);               // shows the toolbar's actions as context menu
// Makes the widget handle the action's keys itself. Otherwise, if the window has the same shortcut, Qt would fire neither.
void AnteponTeclas(QAction *pAction, QWidget *pWidget);

bool PreguntaEliminar(VCMapObjeto const *pObjeto, QWidget *pParent);
