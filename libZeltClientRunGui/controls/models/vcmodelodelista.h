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

// Base of the models with a row for each record of a list. Owns the processor and its reader, and repaints the rows that
// the reader has read. Changes the list so that views are informed before event handlers.
class VCModeloDeLista : public VCModel
{
    Q_OBJECT
public:
    using Cambio = std::function<void(VCProcesadorLista &)>;

    explicit VCModeloDeLista(QObject *pParent = nullptr);
    ~VCModeloDeLista() override;

    VCProcesadorListaClient *GetLista() const { return m_pLista.get(); }     // null before Init()
    int GetCuenta() const;                                // number of records in the list
    int rowCount(QModelIndex const &parent = QModelIndex()) const override { return parent.isValid() ? 0 : GetCuenta(); }
    virtual int GetLugar(QModelIndex const &index) const { return index.row(); }     // place in the list; a new row is behind its end
    unsigned int GetDir(QModelIndex const &index) const;  // 0: no record
    int Localiza(unsigned int nDir) const;                // row of the record; -1: not in the list
    QItemSelection GetFilasDe(VCTabladir const &tabladir) const;             // complete rows, in as few ranges as possible
    bool GetFichasDe(QItemSelection const &filas, VCTabladir &tabladir) const;   // records of these rows; false: there are none
    virtual VCClientFicha *GetFichaAt(QModelIndex const &index) const;       // valid until the next call; may be null

    void Reset();                                         // call it after the list was changed elsewhere
    void Repinta() { PintaFilas(0, INT_MAX); }            // call it after records were changed
    void RelanzaLector();                                 // reads the records and computes their totals again
    void SetTabladir(VCTabladir *pTabladir);              // takes ownership; the next three don't
    void AddTabladir(VCTabladir *pTabladir);
    void RemoveTabladir(VCTabladir *pTabladir);
    void cruzarTabladir(VCTabladir *pTabladir);
    void ClearTabladir();
    virtual unsigned int AddDir(unsigned int nDir);       // returns the new row; VCTabladir::NoEsta: not added
    virtual bool RemoveAt(unsigned int nPosicion);

public slots:
    // For views that aren't controls. Controls have commands of their own.
    void onInvertirOrden() { Aplica(InvierteLista); }
    void onFiltrar();
    void onOrdenar();
    void onModificarCampo() { ModificaCampo(false); }
    void onModificarCampoSi() { ModificaCampo(true); }

protected:
    // Resets the model. Takes ownership of pLista, which may be null. Calls prepara before the reader starts.
    void TomaLista(VCProcesadorListaClient *pLista, std::function<void()> const &prepara);
    void Cambia(int nCambio, Cambio const &cambio);       // VCProcesadorLista::ECambioTabladir
    // ordena returns false if the user cancels. The same records stay current and selected.
    void Ordena(std::function<bool()> const &ordena, Qt::SortOrder eOrden);
    // Calls antes, cambio and despues. antes and despues must inform the views. Handlers
    // of "Lista cambiada" are called after that.
    void CambiaEntre(int nCambio, std::function<void()> const &antes, Cambio const &cambio, std::function<void()> const &despues);

    // Returns the record without waiting for the server. If it is being read: returns null, sets
    // bPendiente, and paints the row again later.
    VCClientFicha *GetFichaLeida(QModelIndex const &index, bool &bPendiente) const;
    virtual void PintaFilas(int nPrimera, int nUltima);   // places in the list
    virtual void DejaFilas() {}                           // ends editing; called before the list changes

    VCProcesadorPropio<VCProcesadorListaClient> m_pLista;

private:
    void CambiaConMismaFicha(int nCambio, Cambio const &cambio);             // keeps the current record if possible
    void Aplica(VCCambioLista const &cambio);
    void ModificaCampo(bool bConCondicion);
    void onFichasLeidas(int nPrimera, int nUltima);
    void PintaPronto(int nFila);                          // repaints the row soon, together with others that are read meanwhile

    mutable std::set<int> m_pendientes;                   // rows that were painted without their record
    QTimer m_repintado;
    int m_nRepintaDesde = 0;
    int m_nRepintaHasta = -1;
};
