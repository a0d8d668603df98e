#pragma once
#include "controls/models/vclistpromodel.h"

class VCProcesadorFicha;
class VRegister;

// A list of records for a QML page. Its roles are "display", "decoration" and the user roles of the list's object (a QML
// list or an auxiliary model). Each role is a formula that returns a text.
class VQmlListModel : public VCListProModel
{
    Q_OBJECT
public:
    explicit VQmlListModel(QObject *pParent = nullptr);
    ~VQmlListModel() override;

    void Init(VCProcesadorListaClient *pLista);           // these take ownership; InitBasico() keeps the roles
    void InitBasico(VCProcesadorListaClient *pLista);

    QVariant data(QModelIndex const &index, int nRole) const override;
    QHash<int, QByteArray> roleNames() const override { return m_nombres; }
    bool TieneVista() const { return receivers(SIGNAL(modelReset())) > 0; }

    Q_INVOKABLE int Count() const { return GetCuenta(); }
    Q_INVOKABLE void Clear() { ClearTabladir(); }
    Q_INVOKABLE bool Sort(QString szIDCampo, bool bInvertirLista, bool bProgressDialog = false);
    Q_INVOKABLE bool SetFilter(QString szFormulaJS, bool bProgressDialog = false);
    Q_INVOKABLE void RemoveAtIndex(int nIndex);
    Q_INVOKABLE void ResetModel() { Reset(); }
    Q_INVOKABLE bool RunProcess(QString szIDProceso);     // box@process
    Q_INVOKABLE bool runProcess(QString szIdRefProceso);  // box/process
    Q_INVOKABLE int GetIndexSelect() const;               // -1: none
    Q_INVOKABLE void SetIndexSelect(int nIndex);
    Q_INVOKABLE int GetItem(int nIndex) const { return int(GetDir(index(nIndex, 0))); }
    Q_INVOKABLE int AddItem(int nDir) { return int(AddDir(unsigned(nDir))); }
    Q_INVOKABLE void SetItemAt(int nIndex, int nDir);
    Q_INVOKABLE QObject *GetRegisterAt(int nIndex, bool bLocked);        // the same VRegister at each call

signals:
    void vaATrabajar();                                   // emitted before the model uses the open transaction

private:
    bool CambiaConActual(std::function<bool()> const &cambia);

    QHash<int, QByteArray> m_nombres;
    QHash<int, VCFormula const *> m_formulas;             // by role; owned by the list's object
    std::unique_ptr<VCProcesadorFicha> m_pProcesadorFicha;               // must outlive m_pRegister, which uses it
    std::unique_ptr<VRegister> m_pRegister;
};
