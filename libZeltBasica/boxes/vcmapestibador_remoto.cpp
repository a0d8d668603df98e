// What a server does in place of the disk. Nothing is reached without a session, and no session can be opened yet.
#include "vcmapestibador.h"

bool VCMapEstibador::RecibeCaja(VCSitio const *, QString const &, QByteArray &, QString &, VCProgressModalDialog *)
{
    return false;
}

bool VCMapEstibador::EnviaCaja(VCMapCaja const *, QByteArray const &, bool)
{
    return false;
}

bool VCMapEstibador::BloqueaRemota(VCMapCaja *, bool, QByteArray &)
{
    return false;
}

bool VCMapEstibador::DesbloqueaRemota(VCMapCaja const *)
{
    return false;
}

bool VCMapEstibador::EliminaRemota(VCSitio const *, QString const &, unsigned short *)
{
    return false;
}

bool VCMapEstibador::DeleteSitioRemoto(VCSitio *)
{
    return false;
}
