set(CMAKE_CXX_STANDARD 17)
set(CMAKE_CXX_STANDARD_REQUIRED ON)
set(CMAKE_CXX_EXTENSIONS ON)                      # the decimals use __int128
set(CMAKE_POSITION_INDEPENDENT_CODE ON)
set(CMAKE_LINK_DEPENDS_NO_SHARED ON)
set(CMAKE_AUTOMOC ON)
set(CMAKE_AUTORCC ON)
set(CMAKE_AUTORCC_OPTIONS --format-version 1)     # no time stamps, which would defeat the compiler cache
set(CMAKE_AUTOGEN_ORIGIN_DEPENDS OFF)
set(CMAKE_LIBRARY_OUTPUT_DIRECTORY ${CMAKE_BINARY_DIR}/lib)
set(CMAKE_RUNTIME_OUTPUT_DIRECTORY ${CMAKE_BINARY_DIR}/bin)
set(CMAKE_CXX_FLAGS_DEBUG "-O0 -g1")

add_compile_options(-Wall -Wextra -Wno-deprecated-copy -Wno-overloaded-virtual -fdebug-prefix-map=${CMAKE_BINARY_DIR}=.)

# no-tree-slp-vectorize: decimals are written as two words. Reading them as one vector of 16 bytes would wait for both
# writes, which takes a third of a formula's time. The other options make calls within a library and access to
# thread-local variables as fast as in programs; the libraries must then be loaded when a program starts.
add_compile_options("$<$<CONFIG:Release>:-fno-tree-slp-vectorize;-fno-semantic-interposition;-fno-plt;-ftls-model=initial-exec>")

option(ZELT_SANEADORES "Address and undefined-behaviour sanitizers" OFF)
if(ZELT_SANEADORES)
    add_compile_options(-fsanitize=address,undefined -fno-sanitize=vptr -fno-omit-frame-pointer)
    add_link_options(-fsanitize=address,undefined)
endif()
