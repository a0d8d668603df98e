#pragma once
#include "vcedicionbuscadora.h"
#include <functional>
#include <memory>

class VCFicha;
class VCProcesador;
class VRegister;

// Edits a pointer to a record of another table, or to an item of a static table. Shows a field of this record. The user
// types to look up a record, or uses the arrows for the next one. Works on a copy of the edited record: connect to
// valueChanged(), and copy the result back with GetFichaMaestro() or GetDatoCampoFicha().
class VBoundFieldEdit : public VCEdicionBuscadora
{
    Q_OBJECT
public:
    explicit VBoundFieldEdit(QWidget *pParent = nullptr);
    ~VBoundFieldEdit() override;

    // pObjeto: a field, or a control or column whose content names one. pProcesador may be null.
    void Init(VCMapObjeto const *pObjeto, VCProcesador *pProcesador);
    void SetFicha(VCClientFicha *pFicha);                 // null: nothing to edit
    bool Refrescar();                                     // true: others had changed the linked record
    bool GetFichaMaestro(VCClientFicha *pFicha);          // copies the pointer to the master into pFicha
    void GetDatoCampoFicha(VCDato &dato) const;           // present value of the pointer field
    void GetDatoCampoFicha(QVariant &valor) const;

    void SetModoValidar(int nModo);                       // EMIModoValidarEnlazado
    bool IsValid() const;
    bool TieneOtroTexto() const;                          // true: the text isn't the one that the record gives
    bool PuedeGuardarse();                                // false: the user has changed the field, and it is invalid; marks it
    bool EsDe(VCClientFicha const *pFicha, VCIdentificadorPrimario const &idPuntero) const;

    bool FinalEdicion() override;
    bool LeeLoTecleado() override;                        // checks only cells: a form checks its controls itself
    void Olvida() override;
    void stepBy(int nPasos) override;
    void clear() override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

public slots:
    void onEditingFinished() override;
    bool getMasterRegister(VRegister *pRegister);         // copies the linked record to pRegister
    bool setMasterRegister(VRegister *pRegister);         // selects the record of pRegister

protected:
    VCClientFicha const *GetFichaBuscada() const override;
    unsigned int GetDirElegido() const override;
    void Elige(VCClientFicha &elegida) override;
    VCMapObjeto const *CalculaIndice() override;
    VCDato CalculaEnSubindexador(VCFormula const &formula) const override;

    void focusInEvent(QFocusEvent *pEvento) override;
    void focusOutEvent(QFocusEvent *pEvento) override;
    void wheelEvent(QWheelEvent *pEvento) override;

private slots:
    void setFocusBack();

private:
    void LeeAjustes();
    VCDato CalcularFormula(VCFormula const &formula) const;
    void UpdateControl();
    QString GetTextoActual() const;
    bool TieneFormatoNumerico() const;
    void FormateaNumero(QString &szTexto, bool bPoner) const;

    void UpdateData();
    void clearData();
    void Vacia();
    bool HayMaestro() const;
    VCFicha *TicarMaestroControl(int nModo, bool bParcial);
    void VuelveA(std::function<void()> const &anterior);
    bool ComparaMaestro(QString szTecleado, QString szHallado, VCMapObjeto const *pIndice, bool bParcial) const;
    VCMapObjeto const *BuscaItemTablaEstatica(QString szTexto, bool bParcial) const;
    VCMapObjeto const *GetItemActual() const;

    VCProcesador *m_pProcesador = nullptr;                // not owned
    std::unique_ptr<VCClientFicha> m_pFicha;              // copy of the edited record; null: none
    VCIdentificadorPrimario m_idPuntero;
    VCIdentificadorPrimario m_idContenido;                // shown field of the linked table; empty: the pointer's own value
    int m_nCampo = -1;                                    // place of the pointer field
    VCFicha *m_pMaestro = nullptr;                        // the linked record; owned by m_pFicha
    VCMapObjeto const *m_pEstatica = nullptr;             // static table to which the field points; null: another table
    bool m_bNumerico = false;                             // the shown field contains numbers
    int m_nModoValidar = 0;
    int m_nFormato = 0;
    int m_nDecimales = -1;                                // decimals to show; -1: as many as there are
    QString m_szPrefijo;
    QString m_szSufijo;
    bool m_bDevolverFoco = false;                         // the text is invalid: the focus returns to this field
};
