#pragma once
#include "controls/comandoslista.h"
#include "processes/vcprocesadorpropio.h"
#include "shell/itemviews/vcmodel.h"
#include <QTimer>
#include <functional>
#include <set>

class QItemSelection;
class VCClientFicha;
class VCProcesadorListaClient;
class VCTabladir;

// Base of the models with a row for each record of a list. It owns the processor and its reader, repaints what that brings,
// and changes the list so that views and handlers hear of it in the right order: handlers last.
class VCModeloDeLista : public VCModel
{
    Q_OBJECT
public:
    using Cambio = std::function<void(VCProcesadorLista &)>;

    explicit VCModeloDeLista(QObject *pParent = nullptr);
    ~VCModeloDeLista() override;

    VCProcesadorListaClient *GetLista() const { return m_pLista.get(); }     // null before Init
    int GetCuenta() const;                                // of the list's records
    int rowCount(QModelIndex const &parent = QModelIndex()) const override { return parent.isValid() ? 0 : GetCuenta(); }
    virtual int GetLugar(QModelIndex const &index) const { return index.row(); }     // in the list, or beyond it
    unsigned int GetDir(QModelIndex const &index) const;  // 0 without a record
    int Localiza(unsigned int nDir) const;                // its row, or -1
    QItemSelection GetFilasDe(VCTabladir const &tabladir) const;             // whole, in as few ranges as can be
    bool GetFichasDe(QItemSelection const &filas, VCTabladir &tabladir) const;   // the other way round; false: there are none
    virtual VCClientFicha *GetFichaAt(QModelIndex const &index) const;       // read at once, valid until the next call; may be null

    void Reset();                                         // the list was changed elsewhere
    void Repinta() { PintaFilas(0, INT_MAX); }            // its records were
    void RelanzaLector();                                 // reads them, and adds up their totals, anew
    void SetTabladir(VCTabladir *pTabladir);              // takes it over; the next three don't
    void AddTabladir(VCTabladir *pTabladir);
    void RemoveTabladir(VCTabladir *pTabladir);
    void cruzarTabladir(VCTabladir *pTabladir);
    void ClearTabladir();
    virtual unsigned int AddDir(unsigned int nDir);       // its row; all bits set when it was there already
    virtual bool RemoveAt(unsigned int nPosicion);

public slots:
    // For views that are no controls, which have their own.
    void onInvertirOrden() { Aplica(InvierteLista); }
    void onFiltrar();
    void onOrdenar();
    void onModificarCampo() { ModificaCampo(false); }
    void onModificarCampoSi() { ModificaCampo(true); }

protected:
    // Inside a reset, in which prepara runs before the reader starts. Takes the processor, which may be null.
    void TomaLista(VCProcesadorListaClient *pLista, std::function<void()> const &prepara);
    void Cambia(int nCambio, Cambio const &cambio);       // VCProcesadorLista::ECambioTabladir
    // ordena answers false when the user cancels. The current and the selected records stay so, wherever they go.
    void Ordena(std::function<bool()> const &ordena, Qt::SortOrder eOrden);
    // Views hear of the change between the two notices; handlers of "list changed" after them.
    void CambiaEntre(int nCambio, std::function<void()> const &antes, Cambio const &cambio, std::function<void()> const &despues);

    // Without waiting for the server. Null with bPendiente: it is being read, and its row will be painted again.
    VCClientFicha *GetFichaLeida(QModelIndex const &index, bool &bPendiente) const;
    virtual void PintaFilas(int nPrimera, int nUltima);   // places in the list
    virtual void DejaFilas() {}                           // before they are others

    VCProcesadorPropio<VCProcesadorListaClient> m_pLista;

private:
    void CambiaConMismaFicha(int nCambio, Cambio const &cambio);             // the current one stays so, if it stays at all
    void Aplica(VCCambioLista const &cambio);
    void ModificaCampo(bool bConCondicion);
    void onFichasLeidas(int nPrimera, int nUltima);
    void PintaPronto(int nFila);                          // with all that the reader brings meanwhile

    mutable std::set<int> m_pendientes;                   // rows painted without their records
    QTimer m_repintado;
    int m_nRepintaDesde = 0;
    int m_nRepintaHasta = -1;
};
