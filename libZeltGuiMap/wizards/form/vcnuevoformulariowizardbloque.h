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

// A tab of the form wizard: choices and a picture above a list whose rows are added, sorted and deleted.
class VCNuevoFormularioWizardLista : public QWidget
{
    Q_OBJECT
protected:
    VCNuevoFormularioWizardLista(VCNuevoFormularioWizard *pWizard, QString const &szTitulo, QStringList const &cabeceras);
    void AddAccionesFilas();                             // behind those of the derived class
    virtual QTreeWidgetItem *GetPadreFilas() const = 0;
    void Elige(QTreeWidgetItem *pFila);
    void UpdateUserInterface();

    VCNuevoFormularioWizard *m_pWizard;
    QGridLayout *m_pOpciones;
    QLabel *m_pDibujo;
    QToolBar *m_pBarra;
    QTreeWidget *m_pLista;

private:
    int GetFilaActual() const;                           // -1 without one
    void OnBorrar();
    void Mueve(int nFilas);

    QAction *m_pActionBorrar = nullptr;
    QAction *m_pActionSubir = nullptr;
    QAction *m_pActionBajar = nullptr;
};

// The fields of one block.
class VCNuevoFormularioWizardBloque : public VCNuevoFormularioWizardLista
{
    Q_OBJECT
public:
    VCNuevoFormularioWizardBloque(VCNuevoFormularioWizard *pWizard, VCCamposTreeSelectorModel *pSelector);

    void reset(int nBloque);                             // counted from 1; another table empties it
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
    QTreeView *m_pArbol;                                 // in the popup; Space ticks a field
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
