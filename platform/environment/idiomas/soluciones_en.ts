<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Carpetas compartidas</source>
        <translation>Shared folders</translation>
    </message>
    <message>
        <source>Crear directorio...</source>
        <translation>Create folder...</translation>
    </message>
    <message>
        <source>Enviar ficheros...</source>
        <translation>Upload files...</translation>
    </message>
    <message>
        <source>Descargar...</source>
        <translation>Download...</translation>
    </message>
    <message>
        <source>Renombrar...</source>
        <translation>Rename...</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>%1 no comparte ninguna carpeta con usted</source>
        <translation>%1 shares no folder with you</translation>
    </message>
    <message>
        <source>Enviar ficheros</source>
        <translation>Upload files</translation>
    </message>
    <message>
        <source>Ya existe %1. ¿Reemplazarlo?</source>
        <translation>%1 already exists. Replace it?</translation>
    </message>
    <message>
        <source>Descargar</source>
        <translation>Download</translation>
    </message>
    <message>
        <source>Renombrar</source>
        <translation>Rename</translation>
    </message>
    <message>
        <source>Nuevo nombre:</source>
        <translation>New name:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; no vale como nombre</source>
        <translation>&quot;%1&quot; is not a valid name</translation>
    </message>
    <message>
        <source>%1 elementos</source>
        <translation>%1 items</translation>
    </message>
    <message>
        <source>¿Eliminar %1 del servidor? No se puede deshacer.</source>
        <translation>Delete %1 from the server? This cannot be undone.</translation>
    </message>
    <message>
        <source>Carpetas com&amp;partidas</source>
        <translation>Shared &amp;folders</translation>
    </message>
    <message>
        <source>El proyecto %1 no admite objetos de tipo %2.</source>
        <translation>Project %1 cannot hold objects of the kind %2.</translation>
    </message>
    <message>
        <source>El proyecto %1 ya tiene un objeto %2.</source>
        <translation>Project %1 already has an object %2.</translation>
    </message>
    <message>
        <source>%1 usa %2, que no se ve desde el proyecto %3.</source>
        <translation>%1 uses %2, which project %3 cannot see.</translation>
    </message>
    <message>
        <source>¿Mover %1 al proyecto %2? Se cerrarán los editores y no se podrá deshacer nada de lo anterior.</source>
        <translation>Move %1 to project %2? The editors will close, and nothing done so far can be undone afterwards.</translation>
    </message>
    <message>
        <source>Mover objeto</source>
        <translation>Move object</translation>
    </message>
    <message>
        <source>&amp;Mover a otra carpeta...</source>
        <translation>&amp;Move to another folder...</translation>
    </message>
    <message>
        <source>Mover a un proyecto &amp;heredado...</source>
        <translation>Move to an in&amp;herited project...</translation>
    </message>
    <message>
        <source>Propieda&amp;des de la carpeta...</source>
        <translation>Folder propert&amp;ies...</translation>
    </message>
    <message>
        <source>Nuevo proyecto de datos</source>
        <translation>New data project</translation>
    </message>
    <message>
        <source>Nuevo proyecto de aplicación</source>
        <translation>New application project</translation>
    </message>
    <message>
        <source>Propiedades del proyecto</source>
        <translation>Project properties</translation>
    </message>
    <message>
        <source>&amp;Esquema de la solución</source>
        <translation>Solution &amp;diagram</translation>
    </message>
    <message>
        <source>Esquema de la solución</source>
        <translation>Solution diagram</translation>
    </message>
    <message>
        <source>&amp;Soluciones compartidas</source>
        <translation>&amp;Shared solutions</translation>
    </message>
    <message>
        <source>Soluciones compartidas</source>
        <translation>Shared solutions</translation>
    </message>
    <message>
        <source>Toda la solución</source>
        <translation>The whole solution</translation>
    </message>
    <message>
        <source>Solo el proyecto</source>
        <translation>Only the project</translation>
    </message>
    <message>
        <source>No se ha mirado en los proyectos con contraseña: %1</source>
        <translation>Projects with a password were left out: %1</translation>
    </message>
    <message>
        <source>Ningún objeto</source>
        <translation>No objects</translation>
    </message>
    <message>
        <source>1 objeto</source>
        <translation>1 object</translation>
    </message>
    <message>
        <source>%1 objetos</source>
        <translation>%1 objects</translation>
    </message>
    <message>
        <source>Refrescar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>Del objeto actual</source>
        <translation>Of the current object</translation>
    </message>
    <message>
        <source>Distinguir mayúsculas</source>
        <translation>Match case</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Buscar</source>
        <translation>Find</translation>
    </message>
    <message>
        <source>Errores</source>
        <translation>Errors</translation>
    </message>
    <message>
        <source>Usos del objeto</source>
        <translation>Uses of the object</translation>
    </message>
    <message>
        <source>Objetos usados</source>
        <translation>Objects used</translation>
    </message>
    <message>
        <source>Resultados en objetos</source>
        <translation>Found in objects</translation>
    </message>
    <message>
        <source>Buscar &amp;errores</source>
        <translation>Find &amp;errors</translation>
    </message>
    <message>
        <source>Dónde se usa</source>
        <translation>Where it is used</translation>
    </message>
    <message>
        <source>&amp;Qué usa</source>
        <translation>What it us&amp;es</translation>
    </message>
    <message>
        <source>Buscar en &amp;objetos</source>
        <translation>Find in &amp;objects</translation>
    </message>
    <message>
        <source>Objeto encontrado siguiente</source>
        <translation>Next object found</translation>
    </message>
    <message>
        <source>Objeto encontrado anterior</source>
        <translation>Previous object found</translation>
    </message>
    <message>
        <source>&amp;Nueva solución...</source>
        <translation>&amp;New solution...</translation>
    </message>
    <message>
        <source>Proyectos heredados</source>
        <translation>Inherited projects</translation>
    </message>
    <message>
        <source>Dibujos</source>
        <translation>Pictures</translation>
    </message>
    <message>
        <source>Sin nombre</source>
        <translation>Untitled</translation>
    </message>
    <message>
        <source>Proyectos de %1</source>
        <translation>Projects of %1</translation>
    </message>
    <message>
        <source>Guardados (en azul los que no están abiertos; doble clic los abre):</source>
        <translation>Stored (those in blue are not open; a double click opens them):</translation>
    </message>
    <message>
        <source>Abiertos, con su herencia:</source>
        <translation>Open, with what they inherit:</translation>
    </message>
    <message>
        <source>No se encuentra el proyecto %1. ¿Ha de dejar %2 de heredar de él?</source>
        <translation>Project %1 cannot be found. Should %2 stop inheriting from it?</translation>
    </message>
    <message>
        <source>Pro&amp;yectos de la solución...</source>
        <translation>Pro&amp;jects of the solution...</translation>
    </message>
    <message>
        <source>Nuevo proyecto de da&amp;tos...</source>
        <translation>New da&amp;ta project...</translation>
    </message>
    <message>
        <source>Nuevo proyecto de &amp;aplicación...</source>
        <translation>New &amp;application project...</translation>
    </message>
    <message>
        <source>Pr&amp;opiedades del proyecto...</source>
        <translation>&amp;Project properties...</translation>
    </message>
    <message>
        <source>&amp;Quitar herencias perdidas...</source>
        <translation>Drop &amp;missing inheritances...</translation>
    </message>
    <message>
        <source>E&amp;liminar proyecto...</source>
        <translation>De&amp;lete project...</translation>
    </message>
    <message>
        <source>Proyecto y heredados</source>
        <translation>Project and inherited</translation>
    </message>
</context>
</TS>
