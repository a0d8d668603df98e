#pragma once
#include "constructorformulario.h"
#include <QWidget>

class QCheckBox;
class QComboBox;
class QGridLayout;
class QLabel;
class QMenu;
class QToolBar;
class QTreeView;
class QTreeWidget;
class QTreeWidgetItem;
class VCCamposTreeSelectorModel;
class VCEditorPopup;
class VCNuevoFormularioWizard;

// Base of the tabs of the form wizard: options and a picture, above a list whose rows users can add, move and delete.
class VCNuevoFormularioWizardLista : public QWidget
{
    Q_OBJECT
protected:
    VCNuevoFormularioWizardLista(VCNuevoFormularioWizard *pWizard, QString const &szTitulo, QStringList const &cabeceras);
    void AddAccionesFilas();                             // call this after adding the derived class's actions
    virtual QTreeWidgetItem *GetPadreFilas() const = 0;
    void Elige(QTreeWidgetItem *pFila);
    void UpdateUserInterface();

    VCNuevoFormularioWizard *m_pWizard;
    QGridLayout *m_pOpciones;
    QLabel *m_pDibujo;
    QToolBar *m_pBarra;
    QTreeWidget *m_pLista;

private:
    int GetFilaActual() const;
    void OnBorrar();
    void Mueve(int nFilas);

    QAction *m_pActionBorrar = nullptr;
    QAction *m_pActionSubir = nullptr;
    QAction *m_pActionBajar = nullptr;
};

// Tab for the fields of a block.
class VCNuevoFormularioWizardBloque : public VCNuevoFormularioWizardLista
{
    Q_OBJECT
public:
    VCNuevoFormularioWizardBloque(VCNuevoFormularioWizard *pWizard, VCCamposTreeSelectorModel *pSelector);

    void reset(int nBloque);                             // nBloque: from 1; clears the fields if the table has changed
    ConstructorFormulario::tagInfoBloque GetInfo() const;

private:
    QTreeWidgetItem *GetPadreFilas() const override;
    void OnMostrarCampos();
    void OnAddCampo(QModelIndex const &index);
    void OnAddCamposChecked();
    void OnAddTabla();
    void AddCampo(QModelIndex const &index);

    VCCamposTreeSelectorModel *m_pSelector;              // shared by all blocks
    VCMapObjeto const *m_pTabla = nullptr;
    QComboBox *m_pDistribucion;
    QCheckBox *m_pEstirar;
    QTreeView *m_pArbol;                                 // in the popup; the space bar ticks a field
    VCEditorPopup *m_pPopup;
};

class VCNuevoFormularioWizardBloqueBotones : public VCNuevoFormularioWizardLista
{
    Q_OBJECT
public:
    explicit VCNuevoFormularioWizardBloqueBotones(VCNuevoFormularioWizard *pWizard);

    void reset();
    QList<ConstructorFormulario::tagInfoBotones> GetInfoBotones() const;
    EMIAlineacionHorizontalGeneric GetAlineacionHBotones() const;
    EMIAlineacionVerticalGeneric GetAlineacionVBotones() const;

private:
    QTreeWidgetItem *GetPadreFilas() const override;
    static QString GetTextoComando(EMIComandosControl eComando);
    void OnCreaMenuBotones();
    void OnAddBoton(int nBoton);

    QLabel *m_pRotulo;
    QComboBox *m_pHorizontal;
    QComboBox *m_pVertical;
    QMenu *m_pMenu;
};
