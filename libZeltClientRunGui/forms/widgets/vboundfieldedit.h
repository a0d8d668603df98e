#pragma once
#include "vcedicionbuscadora.h"
#include <functional>
#include <memory>

class VCFicha;
class VCProcesador;
class VRegister;

// Edits a field that points to a record of another table, or to an item of a static one, by a field of that record: what is
// typed looks it up, the arrows go to the next one. It works on a copy of the record that it is given; whoever hears
// valueChanged() takes the result back.
class VBoundFieldEdit : public VCEdicionBuscadora
{
    Q_OBJECT
public:
    explicit VBoundFieldEdit(QWidget *pParent = nullptr);
    ~VBoundFieldEdit() override;

    // The object: a field, or a control or a column whose content names one. The processor may be null.
    void Init(VCMapObjeto const *pObjeto, VCProcesador *pProcesador);
    void SetFicha(VCClientFicha *pFicha);                 // null: nothing to edit
    bool Refrescar();                                     // true: others had changed what it shows of the linked record
    bool GetFichaMaestro(VCClientFicha *pFicha);          // into the pointer field of that record
    void GetDatoCampoFicha(VCDato &dato) const;           // what the field holds now
    void GetDatoCampoFicha(QVariant &valor) const;

    void SetModoValidar(int nModo);                       // EMIModoValidarEnlazado
    bool IsValid() const;
    bool TieneOtroTexto() const;                          // than its record gives it
    bool PuedeGuardarse();                                // what nobody has touched may hold what it does; else it is marked
    bool EsDe(VCClientFicha const *pFicha, VCIdentificadorPrimario const &idPuntero) const;

    bool FinalEdicion() override;
    bool LeeLoTecleado() override;                        // of a cell that is validated: a form asks its controls itself
    void Olvida() override;
    void stepBy(int nPasos) override;
    void clear() override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

public slots:
    void onEditingFinished() override;
    bool getMasterRegister(VRegister *pRegister);         // a copy of the record found
    bool setMasterRegister(VRegister *pRegister);         // chooses that one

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
    std::unique_ptr<VCClientFicha> m_pFicha;              // the copy; null without a record
    VCIdentificadorPrimario m_idPuntero;
    VCIdentificadorPrimario m_idContenido;                // of the linked table; empty: the pointer's own value is shown
    int m_nCampo = -1;                                    // the pointer field's place
    VCFicha *m_pMaestro = nullptr;                        // the record found last: the copy's
    VCMapObjeto const *m_pEstatica = nullptr;             // the static table that the field points into
    bool m_bNumerico = false;                             // the content field holds numbers
    int m_nModoValidar = 0;
    int m_nFormato = 0;
    int m_nDecimales = -1;                                // as the formatted number has them; -1: as it comes
    QString m_szPrefijo;
    QString m_szSufijo;
    bool m_bDevolverFoco = false;                         // the text is not valid: it comes back
};
