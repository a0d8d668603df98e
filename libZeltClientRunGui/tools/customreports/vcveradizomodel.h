#pragma once
#include "shell/itemviews/vcmodel.h"
#include <memory>
#include <vector>

class VCClientFicha;
class VCIdentificadorRef;
class VCMainSucursalRun;
class VCProcesadorListaClient;
class VCTabladir;

// Item model with which a customizable report reads the records of a list. It returns data only for the edit role, and
// waits for the server, which sends many records at a time. The report adds columns with setHeaderData(): "#FIELD",
// "#LINK.FIELD", any formula (which returns a text), or "dwDir", the record number. Columns remain when the list changes.
class VCVERadizoModel : public VCModel
{
    Q_OBJECT
public:
    explicit VCVERadizoModel(QObject *pParent = nullptr);
    ~VCVERadizoModel() override;

    bool Init(VCProcesadorListaClient *pProcesador, bool bPropio);          // null: no rows
    bool Init(VCIdentificadorRef const &tabla, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir);    // takes ownership
    void PreInit();
    void PostInit();
    void SetTabladir(VCTabladir *pTabladir);              // takes ownership
    VCProcesadorListaClient *GetProcesador() const { return m_pProcesador; }

    QModelIndex index(int nFila, int nColumna, QModelIndex const &parent = QModelIndex()) const override;
    int rowCount(QModelIndex const &parent = QModelIndex()) const override;
    int columnCount(QModelIndex const &parent = QModelIndex()) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    QVariant headerData(int nSeccion, Qt::Orientation, int = Qt::DisplayRole) const override;
    bool setHeaderData(int, Qt::Orientation, QVariant const &nombre, int = Qt::EditRole) override;

    VCClientFicha *GetFicha(int nFila) const;             // valid until the next one is read; null: it can't be read
    QVariant GetCampo(QModelIndex const &, VCClientFicha *pFicha, int nCampo, int) const;

signals:
    void errorDeLectura(unsigned short nError) const;     // code of the failed call, or 0
    void campoInexistente(QString const &szCampo) const;  // emitted once for each column, which stays empty

private:
    struct Columna;
    bool TieneLoQueNombra(Columna const &columna) const;
    QVariant GetValor(Columna &columna, VCClientFicha *pFicha) const;
    QVariant GetCampoDeRuta(Columna &columna, VCClientFicha *pFicha) const;

    VCProcesadorListaClient *m_pProcesador = nullptr;
    bool m_bPropio = true;
    std::vector<std::unique_ptr<Columna>> m_columnas;
    mutable int m_nFilaLeida = -1;
};
