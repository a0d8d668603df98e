#pragma once
#include "shell/vcgestorrecursos.h"
#include <QToolBar>
#include <functional>

class QMainWindow;
class VCMapObjeto;

// The toolbar of an edit view. The keys of its actions work while the focus is in the view.
QToolBar *CreaBarraDeVista(QMainWindow *pVista, QString const &szTitulo, char const *pszNombre);
QAction *AddAccionDeVista(QToolBar *pBarra, QIcon const &icono, QString const &szTexto, QKeySequence const &teclas,
                          std::function<void()> const &ejecuta);
QAction *AddAccionDeVista(QToolBar *pBarra, VCGestorRecursos::EIdIcono eIcono, QString const &szTexto, QKeySequence const &teclas,
                          std::function<void()> const &ejecuta);
void PonMenuDeBarra(QWidget *pWidget, QToolBar const *pBarra);               // its actions as context menu
// Inside the widget the action's keys go before the same ones of the window: of two equal shortcuts Qt would fire neither.
void AnteponTeclas(QAction *pAction, QWidget *pWidget);

bool PreguntaEliminar(VCMapObjeto const *pObjeto, QWidget *pParent);
