<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>VCVentanaCliente</name>
    <message>
        <source>No hay fichas en %1</source>
        <translation>There are no records in %1</translation>
    </message>
    <message>
        <source>Buscar por &amp;palabras...</source>
        <translation>Search by &amp;words...</translation>
    </message>
    <message>
        <source>Buscar por &amp;trozos de palabras...</source>
        <translation>Search by &amp;parts of words...</translation>
    </message>
    <message>
        <source>&amp;Ver todos los campos de la lista</source>
        <translation>&amp;Show all fields of the list</translation>
    </message>
    <message>
        <source>Multipartir</source>
        <translation>Split into several</translation>
    </message>
    <message>
        <source>Se abrirán %1 vistas. ¿Continuar?</source>
        <translation>%1 views will open. Continue?</translation>
    </message>
    <message>
        <source>Campos duplicados</source>
        <translation>Duplicate fields</translation>
    </message>
    <message>
        <source>duplicados</source>
        <translation>duplicates</translation>
    </message>
    <message>
        <source>Ninguna ficha repite el contenido de ese campo</source>
        <translation>No two records have the same content in that field</translation>
    </message>
    <message>
        <source>No hay otro visor de %1</source>
        <translation>There is no other view of %1</translation>
    </message>
    <message>
        <source>Generar vista con otro visor</source>
        <translation>Open in another kind of view</translation>
    </message>
    <message>
        <source>Abra antes una lista de fichas</source>
        <translation>First open a list of records</translation>
    </message>
    <message>
        <source>La tabla %1 no tiene un índice para esta búsqueda</source>
        <translation>The table %1 has no index for this search</translation>
    </message>
    <message>
        <source>Seleccione antes una ficha</source>
        <translation>Select a record first</translation>
    </message>
    <message>
        <source>Plurales</source>
        <translation>Details</translation>
    </message>
    <message>
        <source>Ver los dibujos de la lista en carr&amp;usel...</source>
        <translation>Show the pictures of the list as a co&amp;ver flow...</translation>
    </message>
    <message>
        <source>Dibujos</source>
        <translation>Pictures</translation>
    </message>
    <message>
        <source>Dibujos o textos</source>
        <translation>Pictures or texts</translation>
    </message>
    <message>
        <source>Ver la lista con sus p&amp;lurales...</source>
        <translation>Show the list with its &amp;details...</translation>
    </message>
    <message>
        <source>Ver los &amp;dibujos o textos de la lista...</source>
        <translation>Show the pictures or te&amp;xts of the list...</translation>
    </message>
</context>
</TS>
