#pragma once
#include "shell/windows/vcdialog.h"
#include <QPointer>

class QCheckBox;
class VCMapCaja;
class VCMapObjeto;
class VCSelectMapModel;
class VCTreeView;

// Base of the dialogs to choose an object of a box or of the boxes it inherits from. Each
// dialog starts with its last choice.
class VCSelectMapDlg : public VCDialog
{
    Q_OBJECT
public:
    void SetMapObjetoSelect(VCMapObjeto const *pObjeto);
    VCMapObjeto const *GetMapObjetoSelect() const;           // null for a box or a folder

    // The check box "Añadir tipo de objeto". The caller decides what it does.
    void ShowTipoMapObjeto();
    bool CheckedTipoMapObjeto() const;
    void setCheckedTipoMapObjeto(bool bChecked);

    void accept() override;

public slots:
    void onSelectChanged(QModelIndex const &indexCur);

protected:
    using Memoria = QPointer<VCMapObjeto const>;
    VCSelectMapDlg(QString const &szTitulo, VCSelectMapModel *pModel, VCMapCaja const *pCaja, Memoria &ultimo, QWidget *pParent);

    VCSelectMapModel *m_pModel;
    VCTreeView *m_pTreeView;

private:
    QCheckBox *m_pTipoMapObjeto;
    Memoria &m_ultimo;
};

class VCSelectMapObjetoDlg : public VCSelectMapDlg
{
    Q_OBJECT
public:
    VCSelectMapObjetoDlg(VCMapCaja const *pCaja, bool, QWidget *pParent = nullptr);

private:
    static Memoria m_pMOLastSelect;
};

class VCSelectMapTablaDlg : public VCSelectMapDlg
{
    Q_OBJECT
public:
    explicit VCSelectMapTablaDlg(VCMapCaja const *pCaja, QWidget *pParent = nullptr);

    QString GetIdObjetoSelect() const;                       // for scripts: CAJA/TABLA, PUNTERO.CAMPO or INDICE

private:
    static Memoria m_pMOLastSelect;
};
