#pragma once
#include "editviews/base/objetovivo.h"
#include <QWidget>

class QAbstractButton;
class QTreeWidget;
class QUndoStack;
class VCOrdenFisicoView;

// Two lists: all that a menu or a toolbar may launch, and what it does, in its order.
class VCMapLanzadoresActionEditor : public QWidget
{
    Q_OBJECT
public:
    VCMapLanzadoresActionEditor(VCMapObjeto *pContenedor, QUndoStack *pUndoStack, QWidget *pParent = nullptr);

    void FillActions();
    void SelectMapObjeto(VCMapObjeto const *pObjeto);
    void SetSoloLectura(bool bSoloLectura);

public slots:
    void AddSelectedItem();
    void DelSelectedItem();

signals:
    void SeleccionChanged(VCMapObjeto *pMapObjeto);
    void MapObjetoModified();                             // by a step of its own; the list's moves and deletions send notices

private:
    QAbstractButton *CreaBoton(int nIcono, QString const &szTexto, QKeySequence const &teclas, std::function<void()> const &ejecuta);
    void CreaLayout();
    void OnLanzadorChanged();
    bool EsEditable() const;
    void UpdateUserInterface();

    VCObjetoVivo m_pContenedor;
    QUndoStack *m_pUndoStack;                             // its view's
    QTreeWidget *m_pCatalogo;
    VCOrdenFisicoView *m_pLanzadores;
    QAbstractButton *m_pBotonAnadir, *m_pBotonQuitar, *m_pBotonSubir, *m_pBotonBajar;
    bool m_bSoloLectura = false;
};
