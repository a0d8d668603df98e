#pragma once
#include "shell/itemviews/vcmodel.h"
#include <memory>
#include <vector>

class VCClientFicha;
class VCIdentificadorRef;
class VCMainSucursalRun;
class VCProcesadorListaClient;
class VCTabladir;

// The records of a list, as a customizable report reads them: only in the edit role, and waiting for the server, which is
// asked for a block of records at a time. The report declares its columns with setHeaderData(): "#FIELD", "#LINK.FIELD", any
// formula (which gives a text), or "dwDir", the record's position. They stay when the list changes.
class VCVERadizoModel : public VCModel
{
    Q_OBJECT
public:
    explicit VCVERadizoModel(QObject *pParent = nullptr);
    ~VCVERadizoModel() override;

    bool Init(VCProcesadorListaClient *pProcesador, bool bPropio);          // null: no rows
    bool Init(VCIdentificadorRef const &tabla, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir);    // takes the list over
    void PreInit();
    void PostInit();
    void SetTabladir(VCTabladir *pTabladir);              // takes it over
    VCProcesadorListaClient *GetProcesador() const { return m_pProcesador; }

    QModelIndex index(int nFila, int nColumna, QModelIndex const &parent = QModelIndex()) const override;
    int rowCount(QModelIndex const &parent = QModelIndex()) const override;
    int columnCount(QModelIndex const &parent = QModelIndex()) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    QVariant headerData(int nSeccion, Qt::Orientation, int = Qt::DisplayRole) const override;
    bool setHeaderData(int, Qt::Orientation, QVariant const &nombre, int = Qt::EditRole) override;

    VCClientFicha *GetFicha(int nFila) const;             // the processor's, until the next is read; null when it can't be
    QVariant GetCampo(QModelIndex const &, VCClientFicha *pFicha, int nCampo, int) const;

signals:
    void errorDeLectura(unsigned short nError) const;     // of the call that failed, or 0
    void campoInexistente(QString const &szCampo) const;  // once for each column: it is empty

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
