<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Ninguna solución de este servidor es compartida.</source>
        <translation>No solution of this server is shared.</translation>
    </message>
    <message>
        <source>%1 no es un nombre válido o ya existe en la carpeta.</source>
        <translation>%1 is no valid name, or exists already in the folder.</translation>
    </message>
    <message>
        <source>Nue&amp;va rejilla...</source>
        <translation>New &amp;grid...</translation>
    </message>
    <message>
        <source>Nuevo &amp;gráfico...</source>
        <translation>New &amp;chart...</translation>
    </message>
    <message>
        <source>Nuevo &amp;formulario...</source>
        <translation>N&amp;ew form...</translation>
    </message>
    <message>
        <source>Nueva &amp;tabla...</source>
        <translation>New t&amp;able...</translation>
    </message>
    <message>
        <source>Arrastre un campo al formulario o al informe, o pulse Intro.</source>
        <translation>Drag a field onto the form or the report, or press Enter.</translation>
    </message>
    <message>
        <source>Elija primero una sección del informe.</source>
        <translation>Choose a section of the report first.</translation>
    </message>
    <message>
        <source>Abra un formulario o un informe de una tabla para ver aquí sus campos.</source>
        <translation>Open a form or a report of a table to see its fields here.</translation>
    </message>
    <message>
        <source>Campos</source>
        <translation>Fields</translation>
    </message>
    <message>
        <source>Navegador &amp;web</source>
        <translation>&amp;Web browser</translation>
    </message>
    <message>
        <source>Navegador web</source>
        <translation>Web browser</translation>
    </message>
    <message>
        <source>No existe el fichero %1</source>
        <translation>The file %1 does not exist</translation>
    </message>
    <message>
        <source>Buscar en el texto</source>
        <translation>Find in the text</translation>
    </message>
    <message>
        <source>No se ha encontrado &quot;%1&quot;</source>
        <translation>&quot;%1&quot; was not found</translation>
    </message>
    <message>
        <source>No se ha encontrado &quot;%1&quot; en los scripts de %2</source>
        <translation>&quot;%1&quot; was not found in the scripts of %2</translation>
    </message>
    <message>
        <source>Distinguir mayúsculas</source>
        <translation>Match case</translation>
    </message>
    <message>
        <source>&amp;Buscar en el texto</source>
        <translation>&amp;Find in the text</translation>
    </message>
    <message>
        <source>Buscar el &amp;siguiente</source>
        <translation>Find &amp;next</translation>
    </message>
    <message>
        <source>Buscar el &amp;anterior</source>
        <translation>Find pre&amp;vious</translation>
    </message>
    <message>
        <source>Nuevo fichero</source>
        <translation>New file</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>New folder</translation>
    </message>
    <message>
        <source>Importar ficheros...</source>
        <translation>Import files...</translation>
    </message>
    <message>
        <source>Importar carpeta...</source>
        <translation>Import folder...</translation>
    </message>
    <message>
        <source>Guardar en el disco del cliente</source>
        <translation>Store on the client&apos;s disk</translation>
    </message>
    <message>
        <source>¿Eliminar %1? No se puede deshacer.</source>
        <translation>Delete %1? This cannot be undone.</translation>
    </message>
    <message>
        <source>Importar ficheros</source>
        <translation>Import files</translation>
    </message>
    <message>
        <source>Importar carpeta</source>
        <translation>Import folder</translation>
    </message>
    <message>
        <source>Ficheros</source>
        <translation>Files</translation>
    </message>
    <message>
        <source>Reemplazar por</source>
        <translation>Replace with</translation>
    </message>
    <message>
        <source>Reemplazar todo</source>
        <translation>Replace all</translation>
    </message>
    <message>
        <source>¿Reemplazar &quot;%1&quot; por &quot;%2&quot; en todos los scripts de %3? No se puede deshacer.</source>
        <translation>Replace &quot;%1&quot; with &quot;%2&quot; in all the scripts of %3? This cannot be undone.</translation>
    </message>
    <message>
        <source>Buscar en scripts</source>
        <translation>Find in scripts</translation>
    </message>
    <message>
        <source>Buscar y reemplazar en scr&amp;ipts</source>
        <translation>Find and replace in scr&amp;ipts</translation>
    </message>
    <message>
        <source>&amp;Deshacer</source>
        <translation>&amp;Undo</translation>
    </message>
    <message>
        <source>&amp;Rehacer</source>
        <translation>&amp;Redo</translation>
    </message>
    <message>
        <source>Cor&amp;tar</source>
        <translation>Cu&amp;t</translation>
    </message>
    <message>
        <source>&amp;Copiar</source>
        <translation>&amp;Copy</translation>
    </message>
    <message>
        <source>&amp;Pegar</source>
        <translation>&amp;Paste</translation>
    </message>
    <message>
        <source>Pegar para otra tab&amp;la...</source>
        <translation>Paste for &amp;another table...</translation>
    </message>
    <message>
        <source>&amp;Conectar...</source>
        <translation>&amp;Connect...</translation>
    </message>
    <message>
        <source>&amp;Desconectar</source>
        <translation>&amp;Disconnect</translation>
    </message>
    <message>
        <source>&amp;Mensajes y alertas</source>
        <translation>&amp;Messages and alerts</translation>
    </message>
    <message>
        <source>&amp;Abrir solución...</source>
        <translation>&amp;Open solution...</translation>
    </message>
    <message>
        <source>&amp;Guardar todo</source>
        <translation>&amp;Save all</translation>
    </message>
    <message>
        <source>Todo está guardado</source>
        <translation>Everything is saved</translation>
    </message>
    <message>
        <source>&amp;Cerrar solución</source>
        <translation>&amp;Close solution</translation>
    </message>
    <message>
        <source>&amp;Propiedades de la solución...</source>
        <translation>Solution &amp;properties...</translation>
    </message>
    <message>
        <source>&amp;Salir</source>
        <translation>E&amp;xit</translation>
    </message>
    <message>
        <source>&amp;Desproteger</source>
        <translation>Check &amp;out</translation>
    </message>
    <message>
        <source>&amp;Guardar</source>
        <translation>&amp;Save</translation>
    </message>
    <message>
        <source>Guardar y &amp;proteger</source>
        <translation>Save and check &amp;in</translation>
    </message>
    <message>
        <source>Des&amp;cartar cambios y proteger</source>
        <translation>&amp;Discard changes and check in</translation>
    </message>
    <message>
        <source>&amp;Recargar</source>
        <translation>&amp;Reload</translation>
    </message>
    <message>
        <source>Calculadora</source>
        <translation>Calculator</translation>
    </message>
    <message>
        <source>Servidor: &lt;b&gt;%1&lt;/b&gt;</source>
        <translation>Server: &lt;b&gt;%1&lt;/b&gt;</translation>
    </message>
    <message>
        <source>Editor de &amp;informes...</source>
        <translation>&amp;Report editor...</translation>
    </message>
    <message>
        <source>&amp;Calculadora</source>
        <translation>&amp;Calculator</translation>
    </message>
    <message>
        <source>&amp;Acerca de...</source>
        <translation>&amp;About...</translation>
    </message>
    <message>
        <source>Mensajes</source>
        <translation>Messages</translation>
    </message>
    <message>
        <source>&amp;Nuevo objeto...</source>
        <translation>&amp;New object...</translation>
    </message>
    <message>
        <source>Crear re&amp;jilla avanzada</source>
        <translation>Create ad&amp;vanced grid</translation>
    </message>
    <message>
        <source>&amp;Abrir</source>
        <translation>&amp;Open</translation>
    </message>
    <message>
        <source>&amp;Localizar en el proyecto</source>
        <translation>&amp;Locate in project</translation>
    </message>
    <message>
        <source>&amp;Renombrar</source>
        <translation>&amp;Rename</translation>
    </message>
    <message>
        <source>&amp;Eliminar</source>
        <translation>&amp;Delete</translation>
    </message>
    <message>
        <source>Nueva &amp;carpeta</source>
        <translation>New &amp;folder</translation>
    </message>
    <message>
        <source>Nueva &amp;subcarpeta</source>
        <translation>New &amp;subfolder</translation>
    </message>
    <message>
        <source>&amp;Ordenar</source>
        <translation>Sor&amp;t</translation>
    </message>
    <message>
        <source>S&amp;ubir</source>
        <translation>Move &amp;up</translation>
    </message>
    <message>
        <source>&amp;Bajar</source>
        <translation>Move do&amp;wn</translation>
    </message>
    <message>
        <source>Solución</source>
        <translation>Solution</translation>
    </message>
    <message>
        <source>Proyecto</source>
        <translation>Project</translation>
    </message>
    <message>
        <source>Objetos</source>
        <translation>Objects</translation>
    </message>
    <message>
        <source>Abra un objeto del proyecto con doble clic o con Intro.</source>
        <translation>Open an object of the project with a double click or with Enter.</translation>
    </message>
    <message>
        <source>Abra una solución de este equipo o de un servidor, o cree una nueva.</source>
        <translation>Open a solution on this computer or on a server, or create a new one.</translation>
    </message>
    <message>
        <source>Sin servidor</source>
        <translation>No server</translation>
    </message>
    <message>
        <source>%1 en %2</source>
        <translation>%1 on %2</translation>
    </message>
    <message>
        <source>&amp;Editor</source>
        <translation>&amp;Editor</translation>
    </message>
    <message>
        <source>Pestaña &amp;siguiente</source>
        <translation>&amp;Next tab</translation>
    </message>
    <message>
        <source>Pestaña &amp;anterior</source>
        <translation>&amp;Previous tab</translation>
    </message>
    <message>
        <source>&amp;Cerrar pestaña</source>
        <translation>&amp;Close tab</translation>
    </message>
    <message>
        <source>Cerrar las &amp;demás</source>
        <translation>Close &amp;others</translation>
    </message>
    <message>
        <source>Cerrar &amp;todas</source>
        <translation>Close &amp;all</translation>
    </message>
    <message>
        <source>No se ha hecho el cambio: el proyecto no está desprotegido.</source>
        <translation>The change was not made: the project is not checked out.</translation>
    </message>
    <message>
        <source>%1 (solo lectura)</source>
        <translation>%1 (read-only)</translation>
    </message>
    <message>
        <source>El paquete no llevará los cambios sin guardar.
¿Guardarlos antes?</source>
        <translation>The package will not have the unsaved changes.
Save them first?</translation>
    </message>
    <message>
        <source>No se puede escribir %1</source>
        <translation>%1 can&apos;t be written</translation>
    </message>
    <message>
        <source>Paquete generado: %1</source>
        <translation>Package built: %1</translation>
    </message>
    <message>
        <source>%1 ya tiene: %2.
¿Desea sustituir sus proyectos por los del paquete?</source>
        <translation>%1 already has: %2.
Replace its projects with those of the package?</translation>
    </message>
    <message>
        <source>Instalar en %1</source>
        <translation>Install on %1</translation>
    </message>
    <message>
        <source>Paquetes de instalación (*.kin);;Todos los ficheros (*)</source>
        <translation>Installation packages (*.kin);;All files (*)</translation>
    </message>
    <message>
        <source>No se puede instalar %1
%2</source>
        <translation>%1 can&apos;t be installed
%2</translation>
    </message>
    <message>
        <source>%1 no se ha podido extraer entero</source>
        <translation>%1 could not be extracted whole</translation>
    </message>
    <message>
        <source>%1 no se puede leer hasta el final</source>
        <translation>%1 can&apos;t be read to its end</translation>
    </message>
    <message>
        <source>&amp;Extraer...</source>
        <translation>&amp;Extract...</translation>
    </message>
    <message>
        <source>Crear pa&amp;quete de instalación...</source>
        <translation>&amp;Build installation package...</translation>
    </message>
    <message>
        <source>&amp;Instalar paquete...</source>
        <translation>&amp;Install package...</translation>
    </message>
    <message>
        <source>&amp;Ver el contenido de un archivo...</source>
        <translation>&amp;View the contents of an archive...</translation>
    </message>
    <message>
        <source>Importar de %1</source>
        <translation>Import from %1</translation>
    </message>
    <message>
        <source>Este equipo</source>
        <translation>This computer</translation>
    </message>
    <message>
        <source>&amp;Importar</source>
        <translation>&amp;Import</translation>
    </message>
    <message>
        <source>&amp;Solución:</source>
        <translation>&amp;Solution:</translation>
    </message>
    <message>
        <source>&amp;Destino:</source>
        <translation>&amp;Destination:</translation>
    </message>
    <message>
        <source>Ya existe la solución %1</source>
        <translation>The solution %1 already exists</translation>
    </message>
    <message>
        <source>%1 ya se había importado. ¿Desea sustituir sus proyectos?</source>
        <translation>%1 was imported before. Replace its projects?</translation>
    </message>
    <message>
        <source>Recibiendo %1</source>
        <translation>Receiving %1</translation>
    </message>
    <message>
        <source>No se ha podido importar %1</source>
        <translation>%1 could not be imported</translation>
    </message>
    <message>
        <source>%1 no comparte ninguna solución que usted pueda exportar</source>
        <translation>%1 shares no solution that you may export</translation>
    </message>
    <message>
        <source>%1 se ha importado</source>
        <translation>%1 has been imported</translation>
    </message>
    <message>
        <source>Adjuntar a %1</source>
        <translation>Attach to %1</translation>
    </message>
    <message>
        <source>No se ha podido adjuntar %1</source>
        <translation>%1 could not be attached</translation>
    </message>
    <message>
        <source>%1 se ha adjuntado</source>
        <translation>%1 has been attached</translation>
    </message>
    <message>
        <source>I&amp;mportar solución compartida...</source>
        <translation>I&amp;mport shared solution...</translation>
    </message>
    <message>
        <source>Ad&amp;juntar fichero...</source>
        <translation>Attach &amp;file...</translation>
    </message>
    <message>
        <source>No se puede adjuntar %1: su nombre solo puede tener letras latinas.</source>
        <translation>%1 can&apos;t be attached: its name may have only Latin letters.</translation>
    </message>
    <message>
        <source>Subobjetos</source>
        <translation>Sub-objects</translation>
    </message>
    <message>
        <source>Ningún objeto elegido</source>
        <translation>No object chosen</translation>
    </message>
    <message>
        <source>&amp;Ir al objeto de la propiedad</source>
        <translation>Go to the property&apos;s ob&amp;ject</translation>
    </message>
    <message>
        <source>Crear el objeto de la &amp;propiedad</source>
        <translation>Create the &amp;property&apos;s object</translation>
    </message>
    <message>
        <source>Propiedades</source>
        <translation>Properties</translation>
    </message>
    <message>
        <source>El identificador %1 no es válido o ya existe.</source>
        <translation>The identifier %1 is not valid or is taken.</translation>
    </message>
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
        <translation>What it uses</translation>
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
    <message>
        <source>Mover al proyecto</source>
        <translation>Move to project</translation>
    </message>
    <message>
        <source>Otro usuario lo ha cambiado.</source>
        <translation>Another user has changed it.</translation>
    </message>
    <message>
        <source>E&amp;liminar solución...</source>
        <translation>Dele&amp;te solution...</translation>
    </message>
    <message numerus="yes">
        <source>Los proyectos heredados quedan como están: %n de sus scripts lo contienen.</source>
        <translation>
            <numerusform>Inherited projects stay as they are: %n of their scripts contains it.</numerusform>
            <numerusform>Inherited projects stay as they are: %n of their scripts contain it.</numerusform>
        </translation>
    </message>
    <message>
        <source>Se cambian los %1 elegidos a la vez.</source>
        <translation>All %1 selected ones are changed at once.</translation>
    </message>
    <message>
        <source>%1: queda en %2, lo más próximo que puede ser.</source>
        <translation>%1: it is now %2, the nearest possible value.</translation>
    </message>
    <message>
        <source>%1 (copia)</source>
        <translation>%1 (copy)</translation>
    </message>
    <message>
        <source>Archivos (*.kin *.kcs *.bak);;Todos los ficheros (*)</source>
        <translation>Archives (*.kin *.kcs *.bak);;All files (*)</translation>
    </message>
    <message>
        <source>%1 no tiene estos proyectos de la solución: %2.

¿Eliminarlos también en el destino? No se puede deshacer.</source>
        <translation>%1 doesn&apos;t have these projects of the solution: %2.

Delete them in the destination, too? This can&apos;t be undone.</translation>
    </message>
    <message>
        <source>%1 (copia %2)</source>
        <translation>%1 (copy %2)</translation>
    </message>
    <message>
        <source>El proyecto %1 se ha leído de nuevo; sus pestañas se han cerrado.</source>
        <translation>The project %1 has been read again; its tabs have been closed.</translation>
    </message>
    <message>
        <source>Ya no está en este proyecto.</source>
        <translation>It is no longer in this project.</translation>
    </message>
    <message>
        <source>No se ha podido leer la lista de las soluciones de este equipo. Sus proyectos siguen en %1

Para recuperar una, cree una solución que se llame como su carpeta.</source>
        <translation>The list of the solutions on this computer couldn&apos;t be read. Their projects are still in %1

To get one back, create a solution with the name of its folder.</translation>
    </message>
    <message>
        <source>En otro objeto va antes: %1</source>
        <translation>In another object this comes first: %1</translation>
    </message>
    <message>
        <source>%1 no se entiende: la propiedad queda como estaba.</source>
        <translation>%1 can&apos;t be read: the property stays as it was.</translation>
    </message>
    <message numerus="yes">
        <source>%n objetos tienen errores; &quot;Buscar errores&quot; los enumera. Lo que usaban de un proyecto vuelve si se hereda de nuevo.</source>
        <translation>
            <numerusform>%n object has errors; &quot;Find errors&quot; lists it. What it used of a project returns when that is inherited again.</numerusform>
            <numerusform>%n objects have errors; &quot;Find errors&quot; lists them. What they used of a project returns when that is inherited again.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>VCArbolCaja</name>
    <message>
        <source>¿Desea eliminar %1 objetos?</source>
        <translation>Do you want to delete %1 objects?</translation>
    </message>
    <message>
        <source>¿Desea eliminar el objeto %1: %2?</source>
        <translation>Do you want to delete the object %1: %2?</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Son demasiados objetos para copiarlos de una vez.</source>
        <translation>These are too many objects to copy at once.</translation>
    </message>
    <message>
        <source>Cortar</source>
        <translation>Cut</translation>
    </message>
    <message>
        <source>¿Desea cortar lo elegido? Quienes lo usan no encontrarán lo que se pegue en otro proyecto.</source>
        <translation>Cut what is selected? Those who use it will not find what is pasted into another project.</translation>
    </message>
</context>
<context>
    <name>VCArbolProyecto</name>
    <message>
        <source>No se puede usar el identificador %1: ya existe o no es válido.</source>
        <translation>The identifier %1 cannot be used: it is taken or not valid.</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>New folder</translation>
    </message>
    <message>
        <source>Ordenar</source>
        <translation>Sort</translation>
    </message>
</context>
<context>
    <name>VCDlgPaquete</name>
    <message>
        <source>Imágenes (*.png *.jpg *.jpeg *.bmp *.gif)</source>
        <translation>Pictures (*.png *.jpg *.jpeg *.bmp *.gif)</translation>
    </message>
    <message>
        <source>Textos (*.txt);;Todos los ficheros (*)</source>
        <translation>Text files (*.txt);;All files (*)</translation>
    </message>
    <message>
        <source>Paquete de instalación de %1</source>
        <translation>Installation package of %1</translation>
    </message>
    <message>
        <source>A&amp;brir descripción...</source>
        <translation>&amp;Open description...</translation>
    </message>
    <message>
        <source>G&amp;uardar descripción...</source>
        <translation>&amp;Save description...</translation>
    </message>
    <message>
        <source>&amp;Generar...</source>
        <translation>&amp;Build...</translation>
    </message>
    <message>
        <source>&amp;Nombre:</source>
        <translation>&amp;Name:</translation>
    </message>
    <message>
        <source>&amp;Logo:</source>
        <translation>&amp;Logo:</translation>
    </message>
    <message>
        <source>Bann&amp;er:</source>
        <translation>Bann&amp;er:</translation>
    </message>
    <message>
        <source>L&amp;icencia:</source>
        <translation>L&amp;icense:</translation>
    </message>
    <message>
        <source>Ficheros de datos:</source>
        <translation>Data files:</translation>
    </message>
    <message>
        <source>&amp;Añadir...</source>
        <translation>&amp;Add...</translation>
    </message>
    <message>
        <source>&amp;Quitar</source>
        <translation>&amp;Remove</translation>
    </message>
    <message>
        <source>Descripciones de paquete (*.kii)</source>
        <translation>Package descriptions (*.kii)</translation>
    </message>
    <message>
        <source>%1 no es la descripción de un paquete</source>
        <translation>%1 is not the description of a package</translation>
    </message>
    <message>
        <source>No se puede escribir %1</source>
        <translation>%1 can&apos;t be written</translation>
    </message>
    <message>
        <source>Paquetes de instalación (*.kin)</source>
        <translation>Installation packages (*.kin)</translation>
    </message>
</context>
<context>
    <name>VCInstalador</name>
    <message>
        <source>Acuerdo de licencia</source>
        <translation>License agreement</translation>
    </message>
    <message>
        <source>Solución %1</source>
        <translation>Solution %1</translation>
    </message>
    <message>
        <source>Directorio de datos %1</source>
        <translation>Data folder %1</translation>
    </message>
    <message>
        <source>Fichero de datos %1: ya existe y se conserva</source>
        <translation>Data file %1: exists and is kept</translation>
    </message>
    <message>
        <source>Fichero de datos %1</source>
        <translation>Data file %1</translation>
    </message>
    <message>
        <source>Servidor</source>
        <translation>Server</translation>
    </message>
    <message>
        <source>En el servidor, con su carpeta de datos:
haldur deploy CARPETA &quot;%1&quot;</source>
        <translation>On the server, with its data folder:
haldur deploy FOLDER &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Para ponerlo en marcha la primera vez</source>
        <translation>To put it into service the first time</translation>
    </message>
    <message>
        <source>Error: el servidor lo ha rechazado o no responde. Puede repetir la instalación.</source>
        <translation>Error: the server has refused it or doesn&apos;t answer. You can repeat the installation.</translation>
    </message>
    <message>
        <source>Comprobar que nadie tiene desprotegidos los proyectos</source>
        <translation>Check that nobody has checked out the projects</translation>
    </message>
    <message>
        <source>Error: %1 No se ha instalado nada.</source>
        <translation>Error: %1 Nothing was installed.</translation>
    </message>
    <message>
        <source>Los proyectos de %1 vuelven a ser los de antes</source>
        <translation>The projects of %1 are the former ones again</translation>
    </message>
    <message>
        <source>Los proyectos de %1 quedan instalados: repita la instalación</source>
        <translation>The projects of %1 stay installed: repeat the installation</translation>
    </message>
    <message>
        <source>Proyectos %1</source>
        <translation>Projects %1</translation>
    </message>
</context>
<context>
    <name>VCListaCajas</name>
    <message>
        <source>con contraseña</source>
        <translation>needs password</translation>
    </message>
    <message>
        <source>sin guardar</source>
        <translation>unsaved</translation>
    </message>
    <message>
        <source>desprotegido</source>
        <translation>checked out</translation>
    </message>
    <message>
        <source>lo tiene %1</source>
        <translation>held by %1</translation>
    </message>
</context>
<context>
    <name>VCPaquete</name>
    <message>
        <source>No es un paquete de instalación, o está incompleto.</source>
        <translation>It is not an installation package, or it is incomplete.</translation>
    </message>
    <message>
        <source>Tiene dos ficheros de datos llamados %1.</source>
        <translation>It has two data files named %1.</translation>
    </message>
    <message>
        <source>Le falta %1.</source>
        <translation>It lacks %1.</translation>
    </message>
    <message>
        <source>No se puede extraer %1: está dañado, o no cabe en %2.</source>
        <translation>%1 can&apos;t be extracted: it is damaged, or %2 has no room for it.</translation>
    </message>
    <message>
        <source>Tiene un nombre no válido: %1</source>
        <translation>It has an invalid name: %1</translation>
    </message>
    <message>
        <source>No tiene ningún proyecto de %1.</source>
        <translation>It has no project of %1.</translation>
    </message>
    <message>
        <source>El proyecto %1 está dañado.</source>
        <translation>The project %1 is damaged.</translation>
    </message>
    <message>
        <source>La herencia de %1 es circular.</source>
        <translation>The inheritance of %1 is circular.</translation>
    </message>
</context>
<context>
    <name>VCSolucionAbierta</name>
    <message>
        <source>%1 tiene desprotegido el proyecto %2, pero su programa no da señales. ¿Quiere desprotegerlo aquí?

Si ese programa está aún abierto, no podrá guardar lo que tenga pendiente.</source>
        <translation>%1 has checked out the project %2, but that program gives no sign of life. Do you want to check it out here?

If it is still open, it will not be able to save what it has pending.</translation>
    </message>
    <message>
        <source>El proyecto %1 sigue desprotegido desde otra sesión suya. ¿Quiere seguir con él aquí?

Si ese programa está aún abierto, no podrá guardar lo que tenga pendiente.</source>
        <translation>The project %1 is still checked out by another session of yours. Do you want to go on with it here?

If that program is still open, it will not be able to save what it has pending.</translation>
    </message>
    <message>
        <source>%1 no tiene la solución %2</source>
        <translation>%1 does not have the solution %2</translation>
    </message>
    <message>
        <source>No se han podido leer todos los proyectos de %1</source>
        <translation>Not all projects of %1 could be read</translation>
    </message>
    <message>
        <source>Ya existe la solución %1</source>
        <translation>The solution %1 already exists</translation>
    </message>
    <message>
        <source>No se puede crear la carpeta de la solución %1</source>
        <translation>The folder of the solution %1 cannot be created</translation>
    </message>
    <message>
        <source>El proyecto %1 está protegido.
Contraseña:</source>
        <translation>The project %1 is protected.
Password:</translation>
    </message>
    <message>
        <source>La contraseña no es correcta.</source>
        <translation>The password is not correct.</translation>
    </message>
    <message>
        <source>El servidor no ha permitido desproteger el proyecto %1.</source>
        <translation>The server did not allow the project %1 to be checked out.</translation>
    </message>
    <message>
        <source>%1 tiene desprotegido el proyecto %2.</source>
        <translation>%1 has checked out the project %2.</translation>
    </message>
    <message>
        <source>No se ha podido guardar el proyecto %1. Sus cambios siguen aquí: si se ha perdido la conexión, conecte de nuevo con el servidor y vuelva a guardar.</source>
        <translation>The project %1 could not be saved. Your changes are still here: if the connection was lost, connect to the server again and save once more.</translation>
    </message>
    <message>
        <source>Si ha seguido con él en otra sesión suya, esta ya no puede guardarlo: pase allí sus cambios.</source>
        <translation>If you have gone on with it in another session of yours, this one can no longer save it: take your changes there.</translation>
    </message>
    <message>
        <source>Se perderán los cambios sin guardar del proyecto %1.</source>
        <translation>The unsaved changes of the project %1 will be lost.</translation>
    </message>
    <message>
        <source>No se ha podido leer el proyecto %1</source>
        <translation>The project %1 could not be read</translation>
    </message>
    <message>
        <source>No se ha podido proteger el proyecto %1</source>
        <translation>The project %1 could not be checked in</translation>
    </message>
    <message>
        <source>No tiene permiso para eliminar proyectos de esta solución.</source>
        <translation>You may not delete projects of this solution.</translation>
    </message>
    <message>
        <source>Otro usuario lo tiene desprotegido.</source>
        <translation>Another user has it checked out.</translation>
    </message>
    <message>
        <source>El servidor tiene instancias suyas.</source>
        <translation>The server has instances of it.</translation>
    </message>
    <message>
        <source>No se puede eliminar %1: el proyecto %2 hereda de él.</source>
        <translation>%1 cannot be deleted: project %2 inherits from it.</translation>
    </message>
    <message>
        <source>¿Eliminar el proyecto %1 con todo lo que contiene? No se puede deshacer.</source>
        <translation>Delete project %1 with all that it holds? This cannot be undone.</translation>
    </message>
    <message>
        <source>La solución es compartida: otras pueden heredar de él.</source>
        <translation>The solution is shared: others may inherit from it.</translation>
    </message>
    <message>
        <source>Eliminar proyecto</source>
        <translation>Delete project</translation>
    </message>
    <message>
        <source>No se ha podido eliminar el proyecto %1. %2</source>
        <translation>Project %1 could not be deleted. %2</translation>
    </message>
    <message>
        <source>Hay enlaces del proyecto %1 que no siguen aún a las claves de sus maestros. Lo harán cuando se desproteja.

%2</source>
        <translation>Some links of project %1 do not follow the keys of their masters yet. They will when it is checked out.

%2</translation>
    </message>
    <message>
        <source>Compruebe los scripts que nombran %1, pues no siguen a un cambio de identificador:
%2</source>
        <translation>Check the scripts that name %1, as they do not follow a change of identifier:
%2</translation>
    </message>
    <message>
        <source>Han cambiado identificadores o claves que también usan otros proyectos sin guardar: %1.

Los clientes no tendrán los cambios completos hasta que se guarden todos. ¿Guardarlos también?</source>
        <translation>Identifiers or keys have changed that other unsaved projects use too: %1.

Clients will not have the whole of the changes until all are saved. Save those as well?</translation>
    </message>
    <message>
        <source>Tablas que se quedan sin código: %1.
Sus registros se encuentran por el campo y el índice ID. Sin ellos se verán vacíos todos los enlaces a estas tablas.</source>
        <translation>Tables that lose their code: %1.
Their records are found by the field and the index ID. Without them all links to these tables will look empty.</translation>
    </message>
    <message>
        <source>Ítems que ya no existen: %1.
Los registros que los tienen conservan su código, pero se verán vacíos.</source>
        <translation>Items that no longer exist: %1.
Records that have them keep their code, but will look empty.</translation>
    </message>
    <message>
        <source>Guardar el proyecto %1 afecta a los datos que haya en el servidor.</source>
        <translation>Saving the project %1 affects any data on the server.</translation>
    </message>
    <message>
        <source>Tablas que dejan atrás sus registros: %1.
El servidor los conserva, pero solo los verá de nuevo quien deshaga el borrado o vuelva a una copia anterior del proyecto.</source>
        <translation>Tables that leave their records behind: %1.
The server keeps them, but only undoing the deletion or going back to an earlier copy of the project will show them again.</translation>
    </message>
    <message>
        <source>Campos que pierden sus valores: %1.</source>
        <translation>Fields that lose their values: %1.</translation>
    </message>
    <message>
        <source>Campos en los que no cabe todo lo que cabía: %1.
Si algún registro tiene un valor que no quepa, los clientes seguirán con la versión anterior del proyecto.</source>
        <translation>Fields that hold less than before: %1.
If a record has a value that doesn&apos;t fit, clients will go on with the old version of the project.</translation>
    </message>
    <message>
        <source>Campos que ya no guardan nada: %1.
Si algún registro tiene ahí un valor, los clientes seguirán con la versión anterior. Para prescindir de esos valores, elimine el campo, guarde y créelo de nuevo.</source>
        <translation>Fields that no longer store anything: %1.
If a record has a value there, clients will go on with the old version. To do without those values, delete the field, save and create it again.</translation>
    </message>
    <message>
        <source>Se han movido tablas entre %1 y %2. Sus registros solo van con ellas si se guardan a la vez.

¿Guardarlos juntos?</source>
        <translation>Tables have been moved between %1 and %2. Their records go with them only if these are saved at the same time.

Save them together?</translation>
    </message>
    <message>
        <source>El proyecto %1 sigue desprotegido desde otra sesión suya. ¿Quiere sustituirlo?

Si ese programa está aún abierto, no podrá guardar lo que tenga pendiente.</source>
        <translation>The project %1 is still checked out by another session of yours. Do you want to replace it?

If that program is still open, it won&apos;t be able to save its pending changes.</translation>
    </message>
    <message>
        <source>No se ha podido leer la lista de proyectos de %1</source>
        <translation>The list of projects of %1 couldn&apos;t be read</translation>
    </message>
    <message>
        <source>¿Eliminar la solución %1 con todo lo que contiene? No se puede deshacer.</source>
        <translation>Delete the solution %1 with everything in it? This cannot be undone.</translation>
    </message>
    <message>
        <source>Sus proyectos: %1</source>
        <translation>Its projects: %1</translation>
    </message>
    <message>
        <source>La solución es compartida: otras pueden heredar de ella.</source>
        <translation>The solution is shared: others may inherit from it.</translation>
    </message>
    <message>
        <source>Eliminar solución</source>
        <translation>Delete solution</translation>
    </message>
    <message>
        <source>No se ha podido eliminar toda la carpeta de la solución %1</source>
        <translation>Not everything in the folder of the solution %1 could be deleted</translation>
    </message>
    <message>
        <source>Otro programa ha guardado el proyecto %1 después de que se leyera aquí.

Si lo guarda ahora, se perderá lo que se hizo allí.</source>
        <translation>Another program has saved the project %1 since it was read here.

If you save it now, what was done there is lost.</translation>
    </message>
    <message>
        <source>Han cambiado identificadores que también pueden usar otros proyectos sin guardar: %1. Si no descarta también sus cambios, busque errores después.</source>
        <translation>Identifiers have changed that other unsaved projects may use, too: %1. Unless you discard their changes as well, look for errors afterwards.</translation>
    </message>
</context>
<context>
    <name>VCVentanaEntorno</name>
    <message>
        <source>Se&amp;rvidor</source>
        <translation>Se&amp;rver</translation>
    </message>
    <message>
        <source>&amp;Solución</source>
        <translation>&amp;Solution</translation>
    </message>
    <message>
        <source>&amp;Proyecto</source>
        <translation>&amp;Project</translation>
    </message>
    <message>
        <source>&amp;Objeto</source>
        <translation>&amp;Object</translation>
    </message>
    <message>
        <source>&amp;Editar</source>
        <translation>&amp;Edit</translation>
    </message>
    <message>
        <source>&amp;Herramientas</source>
        <translation>&amp;Tools</translation>
    </message>
    <message>
        <source>A&amp;yuda</source>
        <translation>&amp;Help</translation>
    </message>
    <message>
        <source>Principal</source>
        <translation>Main</translation>
    </message>
</context>
</TS>
