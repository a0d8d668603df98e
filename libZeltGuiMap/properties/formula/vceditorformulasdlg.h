#pragma once
#include "shell/windows/vcdialog.h"
#include <array>

class QAbstractItemModel;
class QComboBox;
class QStandardItemModel;
class QStatusBar;
class QToolBar;
class VCAction;
class VCCamposTreeModel;
class VCEditFormulaNativa;
class VCEditorCodigo;
class VCFormula;
class VCFormulaHighlighter;
class VCFuncionesDllModel;
class VCFuncionesModel;
class VCFuncionesProcesoModel;
class VCMapConstantesModel;
class VCMapObjeto;
class VCMapVariablesModel;
class VCTreeView;
class VCVariablesSistemaModel;

// Dialog to edit a formula in the built-in language or in JavaScript. Call SetOrigen() once, set the formula
// if there is one, call exec(), then read the formula. Accepting evaluates the formula, without calling remote
// or library functions, and shows its errors.
class VCEditorFormulasDlg : public VCDialog
{
    Q_OBJECT
public:
    explicit VCEditorFormulasDlg(QWidget *pParent = nullptr);
    ~VCEditorFormulasDlg() override;

    void SetOrigen(VCMapObjeto const *pOrigen, VCMapObjeto const *pTabla);   // pOrigen: the formula's owner; pTabla may be null
    void SetFormula(VCFormula const &formula);
    void GetFormula(VCFormula &formula) const;
    // These two use the text as users see it (textoformula.h), and a VCFormula::ELenguaje.
    void SetFormulaEditable(int nLenguaje, QString const &szTexto, int nPosicionCursor);
    int GetFormulaEditable(QString &szTexto) const;

    void accept() override;

    bool m_bFichasExtension = true;                          // True: offers the form's additional records; set it before SetOrigen()

public slots:
    void onComboBoxLenguajesCurrentIndexChanged(int nIndex);
    void onImportJS();
    bool onVerificaFormula(bool bErrorEnStatusBar = true);   // false: the user wants to go on editing
    void OnErrorMsg(QString const &szMsg, int nTipoMsg);
    void OnErrorMsgBox(QString const &szMsg, int nTipoMsg);

    void onInsertaCampo(QModelIndex const &index);
    void onInsertaConstante(QModelIndex const &index);
    void onInsertaVariableGlobal(QModelIndex const &index);
    void onInsertaVariableLocal(QModelIndex const &index);
    void onInsertaVariableSistema(QModelIndex const &index);
    void onInsertaFuncionNativa(QModelIndex const &index);
    void onInsertaFuncionDll(QModelIndex const &index);
    void onInsertaFuncionProceso(QModelIndex const &index);
    void onInsertaOperador(QModelIndex const &index);
    void onCompletarFormula(QAbstractItemModel *pModel, QModelIndex const &index);

protected:
    void keyPressEvent(QKeyEvent *pEvent) override;
    void closeEvent(QCloseEvent *pEvent) override;
    void showEvent(QShowEvent *pEvent) override;

private:
    // Drop-down lists of the toolbar, from left to right.
    enum ELista {
        eOperadores, eFunciones, eFuncionesDll, eFuncionesProceso, eCampos, eConstantes, eVariablesGlobales, eVariablesLocales,
        eVariablesSistema, NumeroListas
    };
    enum EEdicion { eCortar, eCopiar, ePegar, eDeshacer, eRehacer, NumeroEdiciones };
    struct FilaLista;
    static const FilaLista aFilasLista[NumeroListas];

    // Functions in vceditorformulasdlg_listas.cpp:
    void CreateModels();
    void CreateLista(ELista eLista, QAbstractItemModel *pModel);
    VCTreeView *GetVista(ELista eLista) const;
    void ActualizaListas();
    void LoadSettingsListas();
    void SaveSettingsListas() const;
    void InsertTextEditorAtCurrentPos(QString const &szTexto);

    void CreateToolbarMain();
    void CreateActionsEdicion();
    void CreateEditFormulaNativa();
    void ActualizaActionsEdicion();
    void AddFichasExtension();
    bool EsJavaScript() const;
    bool ConfirmaCierre();
    QWidget *GetEditor() const;
    QString Calcula() const;

    VCMapObjeto const *m_pMapTabla = nullptr;
    VCMapObjeto const *m_pMOOrigen = nullptr;
    int m_nLenguaje = 0;
    bool m_bAceptar = true;                                  // False: the user wants to go on editing after an error

    QToolBar *m_pToolBar;
    QComboBox *m_pComboLenguajes;
    VCEditFormulaNativa *m_pEditFormula;
    VCFormulaHighlighter *m_pHighlighter;
    VCEditorCodigo *m_pEditScript;
    QStatusBar *m_pStatusBar;
    std::array<VCAction *, NumeroListas> m_aActionsLista {};
    std::array<VCAction *, NumeroEdiciones> m_aActionsEdicion {};
    VCAction *m_pActionImportJS = nullptr;

    VCCamposTreeModel *m_pCampos = nullptr;
    VCMapConstantesModel *m_pConstantes = nullptr;
    VCMapVariablesModel *m_pVariablesGlobales = nullptr;
    VCMapVariablesModel *m_pVariablesLocales = nullptr;
    VCVariablesSistemaModel *m_pVariablesSistema = nullptr;
    VCFuncionesModel *m_pFuncionesLineal = nullptr;
    QAbstractItemModel *m_pFuncionesEnCarpetas = nullptr;
    VCFuncionesDllModel *m_pFuncionesDll = nullptr;
    VCFuncionesProcesoModel *m_pFuncionesProceso = nullptr;
    QStandardItemModel *m_pFuncionesCampo = nullptr;
    std::array<QStandardItemModel *, 2> m_aOperadores {};    // index: VCFormula::ELenguaje
};
