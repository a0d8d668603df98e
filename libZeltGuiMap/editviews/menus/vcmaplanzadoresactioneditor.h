#pragma once
#include "editviews/base/objetovivo.h"
#include <QWidget>

class QAbstractButton;
class QTreeWidget;
class QUndoStack;
class VCOrdenFisicoView;

// Two lists: the actions and menus that a menu or toolbar can contain, and the entries
// (lanzadores) that it has, in their order.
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
    void MapObjetoModified();                             // entries were added; moves and deletions send notices

private:
    QAbstractButton *CreaBoton(int nIcono, QString const &szTexto, QKeySequence const &teclas, std::function<void()> const &ejecuta);
    void CreaLayout();
    void OnLanzadorChanged();
    bool EsEditable() const;
    void UpdateUserInterface();

    VCObjetoVivo m_pContenedor;
    QUndoStack *m_pUndoStack;                             // owned by the edit view
    QTreeWidget *m_pCatalogo;
    VCOrdenFisicoView *m_pLanzadores;
    QAbstractButton *m_pBotonAnadir, *m_pBotonQuitar, *m_pBotonSubir, *m_pBotonBajar;
    bool m_bSoloLectura = false;
};
